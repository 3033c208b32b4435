import { distance } from '../../src/engine/geometry.ts';
import { game } from '../../src/engine/headless.ts';
import { scenes } from '../../src/engine/scenes.ts';
import { MyPoint, ponitType } from '../../src/levels/sets/pen.ts';
import { drag, type Move, prove } from './prove.ts';

/** Draws along the points of the picture, and lifts the finger where a new line begins. */
const sketch: Move = async () => {
  const spots = scenes.world
    .gather(MyPoint)
    .filter(({ pointTag }) => pointTag === ponitType.必要)
    .map(({ node }) => game.at(node));
  let last = spots[0];
  await game.press(last);
  for (const spot of spots.slice(1)) {
    if (distance(last, spot) > 130) {
      await game.lift(last);
      await game.press(spot);
    } else await game.slide(last, spot);
    last = spot;
  }
  await game.lift(last);
};
const scribble = drag({ x: 60, y: 1050 }, { x: 690, y: 330 });

const ids = Array.from({ length: 58 }, (_, i) => 763 + i);
prove(Object.fromEntries(ids.map((id) => [id, { wrong: [scribble], right: [sketch] }])));
