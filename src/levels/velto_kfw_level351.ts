import { moveTo } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { grab } from '../engine/grab.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { onScreen } from './forms/area.ts';
import { GREEN, level, text, thing } from './forms/scene.ts';
import { RunningLight } from './sets/lights.ts';

/** Who isn't quick enough brings the 4 to the bulb that is lit. */
export class velto_kfw_level351 extends RunningLight {
  override greenLongBtn = node('greenLongBtn');
  override btnLabel = part(Label, 'btnLabel');
  override targetIndex = 3;
  override timeDurations = [0.3, 0.3, 0.3, 0.3, 0.1];
  protected override readonly pause = 1;
  numbers = nodes('number');

  override onLoad(): void {
    super.onLoad();
    const places = this.numbers.map(({ position }) => position);
    const order = [...this.numbers];
    const swap = (number: Node) => {
      const from = order.indexOf(number);
      const away = places.map(({ x }) => Math.abs(x - number.x));
      const to = away.indexOf(Math.min(...away));
      [order[from], order[to]] = [order[to], order[from]];
      order.forEach((one, i) => {
        one.run(moveTo(0.2, places[i].x, places[i].y));
      });
      this.renumber(order.indexOf(this.numbers[3]));
    };
    for (const number of this.numbers) {
      grab(number, { live: () => this.only1, step: onScreen, let: () => swap(number) });
    }
  }

  /** The light can be stopped at the bulb itself. */
  override onBtn(at: Node, id?: string | number): void {
    if (this.isStart && at === this.bulbGroup[this.targetIndex]) this.press();
    else super.onBtn(at, id);
  }

  private renumber(fourth: number): void {
    this.targetIndex = fourth;
    this.rightNode.x = this.bulbGroup[fourth].x + 90;
    if (!this.isStart && this.curIndex === fourth) this.playRightAction();
  }
}

export default level(
  velto_kfw_level351,
  {
    ask: '点亮第4个灯泡。',
    hint: '手要快。手慢的话，号码也能换。',
    answer: '按“开始”，再按“停止”，然后把数字“4”拖到亮着的灯泡下面。',
    praise: '灯泡：行，你说我是 4 号，我就是 4 号！',
  },
  [
    ...[1, 2, 3, 4, 5].map((n, i) => thing(`bulb${n}`, [-280 + i * 140, 130], 'own/bulb-off', 190)),
    ...[1, 2, 3, 4, 5].map((n, i) => text(`number${n}`, [-280 + i * 140, 0], String(n), 54)),
    thing('greenLongBtn', [0, -220], { draw: 'box', fill: GREEN }, [360, 120], {
      children: [text('btnLabel', [0, 0], '开始', 48)],
    }),
  ],
  { tick: [230, -60] },
);
