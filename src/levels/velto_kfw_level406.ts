import { call, moveBy, rotateBy, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { screen } from '../engine/screen.ts';
import { within } from './forms/area.ts';
import { CoverLevel, lure } from './forms/carry.ts';
import { group, level, tap, text, thing } from './forms/scene.ts';

/** What it touches spins away, the first to the left and all others to the right. */
export class velto_kfw_level406 extends CoverLevel {
  ghost = node('water');
  private flying = 0;

  override onLoad(): void {
    super.onLoad();
    lure(this, this.ghost, within());
  }

  protected override covered(i: number): boolean {
    const side = i ? screen.width / 2 : -screen.width / 2;
    this.clickMusic();
    this.flying++;
    this.mountainNode[i].run(
      sequence(
        spawn(rotateBy(0.3, 1080), moveBy(0.3, side, 500)),
        call((child) => {
          child.active = false;
          this.flying--;
          if (!this.flying && this.mountainPos.every(({ isIn }) => isIn)) this.autoSolve();
        }),
      ),
    );
    return false;
  }

  protected override right(): void {
    this.playRightAction(this.sunNode, { x: 25, y: -150 });
  }
}

export default level(
  velto_kfw_level406,
  {
    ask: '吓跑他们！',
    hint: '连鬼都不怕，那怕什么？',
    answer: '把作业拖到三个孩子身上，一碰就跑。',
    praise: '鬼：学到了，下次我也带作业来。',
  },
  [
    thing('water', [0, 300], 'ghost', 220),
    thing('girlFace', [-245, 40], 'girl', 230, { click: tap('onBtn', 1) }),
    thing('mountain', [0, 20], 'boy', 230, { click: tap('onBtn', 1) }),
    thing('child', [245, 40], 'child', 230, { click: tap('onBtn', 1) }),
    group('homework', [0, -300], [thing('pages', [0, 0], 'memo', 230), text('label', [-10, 130], '作业', 44)], {
      size: [210, 230],
    }),
  ],
  { bind: { sunNode: node('homework'), mountainNode: ['girlFace', 'mountain', 'child'].map((name) => node(name)) } },
);
