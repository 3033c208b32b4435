import { call, moveByY, sequence } from '../engine/actions.ts';
import { fixed, grab } from '../engine/grab.ts';
import { onSwipe } from './forms/gestures.ts';
import { ground, level, thing, withVideo } from './forms/scene.ts';
import { own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level757 extends StepLevel {
  protected override readonly decoy = 'man';
  protected readonly steps = [
    own('pull', {
      after: () =>
        this.thing('ground').run(
          sequence(
            moveByY(0.2, -130),
            call(() => this.playRightAction()),
          ),
        ),
    }),
  ];

  override onLoad(): void {
    super.onLoad();
    grab(this.thing('radish'), { step: fixed });
    onSwipe(
      this.thing('ground'),
      (way) => {
        if (way === 'down') this.did('pull');
      },
      () => this.open,
      30,
    );
  }
}

export default level(
  velto_kfw_level757,
  {
    ask: '把萝卜拔出来！',
    hint: '萝卜不动，那就动……',
    answer: '别拔萝卜，在泥土上往下一划，把地按下去。',
    praise: '给你一个支点，你能撬动菜地。',
  },
  [
    thing('sun', [250, 290], 'sun', 150),
    thing('radish', [0, -95], 'own/radish', [200, 333]),
    ground('ground', -260, { draw: 'waves', fill: '#b5835a', height: 12 }, 330),
    thing('man', [-250, 120], 'man-farmer', 190, withVideo),
  ],
);
