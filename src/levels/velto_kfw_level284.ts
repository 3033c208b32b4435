import { moveBy } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { INK, key, level, tap, text, thing, YELLOW } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** Below zero it is smaller still. */
export class velto_kfw_level284 extends TouchLevel {
  numGroup = [0, 1, 2, 3].map((i) => part(Label, `num${i}`));
  lineGroup = nodes('line');
  touchNode = node();
  protected override readonly guarded = false;
  /** The last line stands as a minus. */
  isMoved = false;
  private base = 0;

  override onLoad(): void {
    let moveY = 0;
    this.base = this.lineGroup[3].y;
    this.touchNode.on('touch-start', () => {
      moveY = 0;
    });
    this.touchNode.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.only1 || this.isMoved) return;
      moveY += event.delta.y;
      if (Math.abs(moveY) > 50) this.raise();
    });
  }

  private raise(): void {
    const last = this.numGroup[3];
    this.isMoved = true;
    last.string = '9';
    last.node.active = false;
    this.lineGroup[3].run(moveBy(0.5, 0, 40));
    this.after(0.5, () => {
      if (this.only1) this.checkResult();
    });
  }

  onNumBtn(_event: unknown, digit: string): void {
    if (!this.only1) return;
    this.playBtnSound();
    const free = this.numGroup.find((place) => !place.string);
    if (free) free.string = digit;
    this.checkResult();
  }

  checkResult(): void {
    const digits = this.numGroup.map((place) => place.string);
    if (!digits.every((digit) => digit)) return;
    if (this.isMoved && digits.join('') === '9999') {
      this.playRightAction();
      return;
    }
    this.only1 = false;
    this.onBtn(this.node);
    this.after(0.8, () => this.reset());
  }

  reset(): void {
    this.isMoved = false;
    this.only1 = true;
    for (const place of this.numGroup) {
      place.node.active = true;
      place.string = '';
    }
    this.lineGroup[3].stopAllActions();
    this.lineGroup[3].y = this.base;
  }
}

/** Filled from the right. */
const X = [225, 75, -75, -225];

export default level(
  velto_kfw_level284,
  {
    ask: '填满四格，拼出最小的数！',
    hint: '零下的数，也是数。',
    answer: '先填三个 9，再把最左边的横线往上划，变成负号：-999。',
    praise: '信用卡：这个数，我见过。',
  },
  [
    ...X.map((x, i) => text(`num${i}`, [x, 150], '', 130)),
    ...X.map((x, i) => thing(`line${i}`, [x, 70], { draw: 'box', fill: INK, stroke: null, radius: 5 }, [110, 14])),
    { name: 'touch', at: [-225, 130], size: [150, 260] },
    ...[2, 3, 5, 9].map((digit, i) =>
      key(`numBtn${digit}`, [(i - 1.5) * 160, -190], String(digit), tap('onNumBtn', digit), [140, 140], YELLOW),
    ),
  ],
  { tick: [0, -40] },
);
