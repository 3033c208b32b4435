import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { isOn } from '../engine/seen.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { onScreen } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { BLUE, level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level299 extends AutoLevel {
  sunNode = node('bottle');
  mountainNode = node('man');

  override onLoad(): void {
    super.onLoad();
    carry(this, this.sunNode, {
      step: onScreen,
      moved: () => {
        this.isFinsh = isOn(this.sunNode, this.mountainNode);
        return this.isFinsh;
      },
      lifted: (tap) => {
        if (this.isFinsh) this.autoSolve();
        else if (tap) this.onBtn({ target: this.sunNode }, 2);
      },
    });
  }

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        delay(0.2),
        call(() => {
          this.tickBy(this.mountainNode, 25, -50);
          common.addVibrate();
        }),
      ),
    );
  }
}

export default level(
  velto_kfw_level299,
  {
    ask: '我好渴，请给我一瓶水。',
    hint: '别客气，直接递给他。',
    answer: '把水拖到他嘴边就行，仙人掌不是饮料。',
    praise: '滴水之恩，他记你一辈子。',
  },
  [
    thing('sand', [0, -310], { draw: 'waves', fill: '#f5d9a0', height: 10 }, [760, 230]),
    thing('cactus', [-240, -160], 'cactus', 230, { click: tap('onBtn', 1) }),
    thing('man', [110, -120], 'hot-face', 290),
    thing(
      'bottle',
      [-210, 270],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 5, fill: BLUE }, size: [36, 26], at: [0, 84] },
          { look: { draw: 'box', radius: 22, fill: '#d9f2ff' }, size: [84, 160], at: [0, -8] },
          { look: { draw: 'box', radius: 4, fill: BLUE, line: 3 }, size: [84, 50], at: [0, -20] },
        ],
      },
      [100, 200],
    ),
  ],
);
