import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { isOn } from '../engine/seen.ts';
import { digit, MATCH, match, placeIn } from './forms/matches.ts';
import { level } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level270 extends TouchLevel {
  /** Upright in the plus. */
  bar = node();
  gap = node();
  sticks = nodes('stick');

  override onLoad(): void {
    for (const stick of [...this.sticks, this.bar]) {
      const home = stick.position;
      const dropped = () => {
        if (stick === this.bar && isOn(stick, this.gap)) this.fill(stick);
        else stick.run(moveTo(0.3, home.x, home.y));
      };
      this.follow(stick, { dropped });
    }
  }

  private fill(stick: Node): void {
    const { x, y } = this.gap;
    this.only1 = false;
    stick.run(
      sequence(
        moveTo(0.5, x, y),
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
    answer: '拿走加号里竖着的那根，放到 5 的右上角：9 - 7 = 2。',
    praise: '少加一点，人生就对了。',
  },
  [
    ...EQUATION.map((one, i) => ({ ...one, name: `stick${i}` })),
    { name: 'gap', at: placeIn([-255, Y], 'upperRight'), size: [60, MATCH] },
    match('bar', [-130, Y], 0, { size: [60, MATCH] }),
  ],
  { tick: [0, -180] },
);
