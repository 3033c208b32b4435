// A crow drinks and leaves.

import { call, jumpTo, repeat, rotateTo, sequence } from '../../engine/actions.ts';
import { clip } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { screen } from '../../engine/screen.ts';
import type { Level } from './level.ts';

const HOP = clip('velto_kfw_jump');

/** Takes two sips, turning about its feet, and hops off to the left. */
export function drinkAndLeave(level: Level, crow: Node, done: () => void): void {
  crow.anchorY = 0;
  crow.y -= crow.height / 2;
  const hops = () => {
    for (const when of [0.4, 0.8, 1.2, 1.6, 2]) level.after(when, () => level.sound(HOP));
  };
  crow.run(
    sequence(
      repeat(2, rotateTo(0.2, -15), rotateTo(0.2, 0)),
      call(hops),
      jumpTo(2, -screen.width, crow.y, 50, 5),
      call(done),
    ),
  );
}
