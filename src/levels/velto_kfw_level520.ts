import { call, moveByX, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { within } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { level, rows, tap, text, thing } from './forms/scene.ts';

export class velto_kfw_level520 extends AutoLevel {
  bagArray = nodes('item');
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    for (const melon of this.bagArray) this.setUpTouch(melon);
  }

  setUpTouch(melon: Node): void {
    carry(this, melon, {
      step: within(-400, 400, true),
      lifted: (tap) => {
        if (tap) this.onBtn({ target: melon }, 1);
        else this.clickMusic();
      },
    });
  }

  protected override autoSolve(): void {
    this.bagArray[2].run(
      sequence(
        moveByX(0.5, 200),
        call(() => this.onBtn({ target: this.node }, 2)),
      ),
    );
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 60, -80);
  }
}

export default level(
  velto_kfw_level520,
  {
    ask: '找出与众不同的西瓜。',
    hint: '瓜田下面，也看看。',
    answer: '推开第三个西瓜，底下有“西瓜”两个字。',
    praise: '这个西瓜不甜，但是有文化。',
  },
  [
    text('bagLabel', [235, 130], '西瓜', 62, { size: [140, 90], click: tap('onBtn', 2) }),
    ...rows(6, 3, [235, 250], 5).map((at, i) => thing(`item${i + 1}`, at, 'own/watermelon', 205)),
  ],
);
