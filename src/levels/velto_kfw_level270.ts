import { call, delay, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { nearest } from '../engine/seen.ts';
import { digit, MATCH, match, placeIn } from './forms/matches.ts';
import { level } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level270 extends TouchLevel {
  /** Upright in the plus. */
  bar = node();
  /** Where it makes a 9 of the 5, and where an unequal sign. */
  places = [node('gap'), node('unequal')];
  sticks = nodes('stick');

  override onLoad(): void {
    for (const stick of [...this.sticks, this.bar]) {
      const home = stick.position;
      const dropped = () => {
        const place = stick === this.bar && nearest(stick, this.places);
        if (place) this.fill(stick, place);
        else stick.run(moveTo(0.3, home.x, home.y));
      };
      this.follow(stick, { dropped });
    }
  }

  private fill(stick: Node, { x, y, rotation }: Node): void {
    this.only1 = false;
    stick.run(
      sequence(
        spawn(moveTo(0.5, x, y), rotateTo(0.5, rotation)),
        delay(0.5),
        call(() => this.playRightAction()),
      ),
    );
  }
}

const Y = 60;
const EQUATION = [
  ...digit(5, [-255, Y]),
  match('plus', [-130, Y], 90),
  ...digit(7, [0, Y]),
  match('equals1', [125, Y + 26], 90),
  match('equals2', [125, Y - 26], 90),
  ...digit(2, [255, Y]),
];

export default level(
  velto_kfw_level270,
  {
    ask: '5 + 7 = 2？\n移动一根火柴，让它成立。',
    hint: '加不行，就减。',
    answer: '把加号里竖着的那根拖到 5 的右上角：9 - 7 = 2。',
    praise: '少加一点，人生就对了。',
  },
  [
    ...EQUATION.map((one, i) => ({ ...one, name: `stick${i}` })),
    { name: 'gap', at: placeIn([-255, Y], 'upperRight'), size: [60, MATCH] },
    { name: 'unequal', at: [125, Y], size: [90, MATCH], rotation: 25 },
    match('bar', [-130, Y], 0, { size: [60, MATCH] }),
  ],
  { tick: [0, -180] },
);
