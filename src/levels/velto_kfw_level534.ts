import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { within } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { showBy } from './forms/posture.ts';
import { level, thing } from './forms/scene.ts';

export class velto_kfw_level534 extends AutoLevel {
  pen = node();
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'SIDE_LIE_TOWARD_RIGHT', 0.3, () => this.onBtn({ target: this.pen }, 9));
    this.setUpTouch(this.pen);
  }

  setUpTouch(pen: Node): void {
    const home = pen.position;
    carry(this, pen, {
      step: within(),
      lifted: (tap) => {
        if (!this.isEnd) this.lifted(pen, home, tap);
      },
    });
  }

  protected lifted(pen: Node, home: Point, tap: boolean): void {
    if (tap) this.onBtn({ target: pen }, 2);
    else pen.run(moveTo(0.2, home.x, home.y));
  }
}

export default level(
  velto_kfw_level534,
  {
    ask: '笔尖对准天空！',
    hint: '笔转不动，手机转得动。',
    answer: '把手机向右侧立起来，笔尖就朝天了。',
    praise: '神笔在手，天空是你的草稿纸。',
  },
  [
    thing('sky1', [-230, 280], 'cloud', 150),
    thing('sky2', [210, 300], 'sun-behind-cloud', 170),
    thing('pen', [0, -60], 'pencil', 440, { rotation: 45 }),
  ],
);
