import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DESIGN, screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';
import { level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level327 extends AutoLevel {
  titleNode = node();
  duckNode = node();

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.titleNode);
  }

  setUpTouch(title: Node): void {
    const { duckNode } = this;
    const most = (400 * screen.height) / DESIGN.height;
    title.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.isEnd) return;
      const y = title.y + delta.y;
      if (y >= -most && y <= Math.max(most, title.y)) title.y = y;
      this.isFinsh = title.y <= duckNode.y - duckNode.height / 2;
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.duckNode }, 2);
  }
  protected override right(target: Node): void {
    this.playRightAction(this.node, { x: target.x + 130, y: target.y - 60 });
  }
}

export default level(
  velto_kfw_level327,
  {
    ask: '点击题目上方的鸭子。',
    hint: '题目自己也会动。',
    answer: '把题目这行字往下拖到鸭子下面，再点最上面那只鸭子。',
    praise: '出题人连夜把题目钉死了。',
  },
  [
    thing('pond', [0, -340], { draw: 'waves', fill: '#9bdcff', height: 12 }, [750, 170]),
    thing('duck', [0, 220], 'own/rubber-duck', 230, { click: tap('onBtn', 2) }),
    ...[-230, 0, 230].map((x, i) =>
      thing(`item${i + 1}`, [x, -310], 'own/rubber-duck', 190, { click: tap('onBtn', 1) }),
    ),
  ],
  { askY: 390 },
);
