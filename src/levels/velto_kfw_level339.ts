import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { onScreen } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { group, hidden, level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level339 extends AutoLevel {
  circleNode1 = node('mouse');
  circleNode2 = node('hole');
  touchNum = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode1);
  }

  setUpTouch(mouse: Node): void {
    const home = mouse.position;
    carry(this, mouse, {
      step: onScreen,
      lifted: (tap) => {
        if (this.isEnd) return;
        if (tap) this.beat();
        else mouse.run(moveTo(0.2, home.x, home.y));
      },
    });
  }

  private beat(): void {
    this.touchNum++;
    this.clickMusic();
    if (this.touchNum > 2) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.circleNode1.active = false;
    this.circleNode2.active = true;
    this.onBtn({ target: this.circleNode1 }, 2);
  }
  protected override right(target: Node): void {
    this.playRightAction(this.node, { x: 25, y: target.y - 100 });
  }
}

export default level(
  velto_kfw_level339,
  {
    ask: '快赶走讨厌的老鼠。',
    hint: '猫在上班时间睡着了。',
    answer: '别叫猫了，自己动手拍老鼠三下。',
    praise: '猫：这个月的业绩，记我头上。',
  },
  [
    thing('mouse', [0, 160], 'mouse', 260),
    hidden(
      group('hole', [0, 160], [thing('gap', [0, -40], 'hole', 220), thing('dust', [150, 30], 'dashing-away', 120)]),
    ),
    thing('cheese', [240, 300], 'cheese-wedge', 120),
    thing('item1', [-60, -240], 'own/cat-asleep', 330, { click: tap('onBtn', 1) }),
  ],
);
