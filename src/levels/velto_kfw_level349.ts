import { nodes } from '../engine/bindings.ts';
import { random } from '../engine/clock.ts';
import type { Node } from '../engine/node.ts';
import { ShakenLevel } from './forms/posture.ts';
import { group, level, rows, thing } from './forms/scene.ts';

/** A shake turns every head but the real pilot's. */
export class velto_kfw_level349 extends ShakenLevel {
  pilotGroup = nodes('pilot');
  targetIndex = 0;

  override onLoad(): void {
    super.onLoad();
    this.targetIndex = Math.floor(random() * this.pilotGroup.length);
    this.tickBy = this.real;
    for (const pilot of this.pilotGroup) {
      pilot.children[0].active = false;
      this.click_event1(pilot);
    }
  }

  click_event1(pilot: Node): void {
    pilot.on('touch-end', () => {
      if (!this.only1) return;
      if (this.posture.isStart && pilot === this.real) {
        this.playRightAction();
      } else this.onBtnWrong(pilot.getWorldPosition());
    });
  }

  private get real(): Node {
    return this.pilotGroup[this.targetIndex];
  }

  protected show(): void {
    for (const pilot of this.pilotGroup) pilot.children[0].active = pilot !== this.real;
  }
}

export default level(
  velto_kfw_level349,
  {
    ask: '谁是真的飞行员？',
    hint: '飞行员最不怕什么？',
    answer: '摇晃手机，头不晕的那位就是真飞行员。',
    praise: '另外三位请回经济舱，塑料袋在座位后面。',
  },
  rows(4, 2, [330, 300], -10).map((at, i) =>
    thing(`pilot${i + 1}`, at, 'pilot', 250, {
      children: [
        group(
          'dizzy',
          [0, 0],
          [thing('face', [0, -6], 'face-with-spiral-eyes', 132), thing('stars', [95, 95], 'dizzy', 80)],
        ),
      ],
    }),
  ),
  { tick: [80, -80] },
);
