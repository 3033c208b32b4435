import { delay, moveByY, sequence } from '../engine/actions.ts';
import { fixed, grab } from '../engine/grab.ts';
import { onSwipe } from './forms/gestures.ts';
import { meadow } from './forms/places.ts';
import { onRub } from './forms/rub.ts';
import { level, thing } from './forms/scene.ts';
import { own, StepLevel } from './forms/steps.ts';

/** So much of it is in the ground. */
const DEPTH = 130;

export class velto_kfw_level757 extends StepLevel {
  protected override readonly decoy = 'man';
  protected readonly steps = [
    own('pull', {
      after: () => {
        this.sink(DEPTH - this.dug);
        this.after(0.2, () => this.playRightAction());
      },
    }),
  ];

  private dug = 0;

  private sink(by: number): void {
    for (const name of ['man', 'meadow']) this.thing(name).run(moveByY(0.2, -by));
  }

  /** The ground clings to the roots and comes along. */
  private heave(): void {
    for (const name of ['man', 'meadow', 'radish']) {
      this.thing(name).run(sequence(moveByY(0.2, 45), delay(0.2), moveByY(0.15, -45)));
    }
    this.after(0.6, () => this.open && this.say(this.thing('man'), '咦？地跟着上来了！'));
  }

  /** Whoever digs lays it bare as well. */
  private dig(): void {
    this.dug += 20;
    this.sink(20);
    if (this.dug >= DEPTH - 20) this.did('pull');
  }

  override onLoad(): void {
    super.onLoad();
    const radish = this.thing('radish');
    const live = () => this.open;
    grab(radish, { step: fixed });
    onSwipe(radish, () => this.heave(), live, 30);
    onRub(this.thing('meadow'), () => this.dig(), live, 150);
    onSwipe(
      this.thing('meadow'),
      (way) => {
        if (way === 'down') this.did('pull');
        else if (way === 'up') this.heave();
      },
      live,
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
    praise: '萝卜没动，是地球退了一步。',
  },
  [
    thing('sun', [250, 290], 'sun', 150),
    thing('man', [-240, -4], 'man-farmer', 250, { children: [thing('videoIcon', [62, 122], 'own/video', 60)] }),
    thing('radish', [0, -95], 'own/radish', [200, 333]),
    meadow(-95, '#b5835a'),
  ],
);
