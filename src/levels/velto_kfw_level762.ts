import { call, moveByX, moveByY, moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { between } from '../engine/grab.ts';
import { onPinch } from './forms/fingers.ts';
import { onSwipe } from './forms/gestures.ts';
import { BLUE, ground, level, thing, withVideo } from './forms/scene.ts';
import { own, StepLevel } from './forms/steps.ts';

/** So far the boat gets before it runs against the reef. */
const RUN = -75;

/** High water hides every reef. */
export class velto_kfw_level762 extends StepLevel {
  protected override readonly decoy = 'redBtn';
  protected override readonly drags = ['stock'];
  protected readonly steps = [own('rise', { after: () => this.sail() })];

  override onLoad(): void {
    super.onLoad();
    const boat = this.thing('boat');
    const home = boat.position;
    this.follow(boat, {
      raise: false,
      step: between({ x: [home.x - 40, RUN] }),
      let: () => boat.run(moveTo(0.3, home.x, home.y)),
    });
    const sea = this.thing('sea');
    const rise = (way: string) => way === 'up' && this.did('rise');
    onSwipe(sea, rise, () => this.open, 60);
    onPinch(
      sea,
      ({ x, y }) => {
        if (Math.abs(x) > 50 || Math.abs(y) > 50) this.did('rise');
      },
      () => this.open,
    );
  }

  private sail(): void {
    this.thing('stock').zIndex = -1;
    this.thing('boat').run(sequence(moveByY(0.2, 177), moveByX(0.6, 750)));
    this.thing('sea').run(
      sequence(
        scaleTo(0.2, 1, 1.19),
        call(() => this.playRightAction()),
      ),
    );
  }
}

export default level(
  velto_kfw_level762,
  {
    ask: '帮小船绕过礁石。',
    hint: '绕不过去？让海水帮帮忙。',
    answer: '手指在海面上往上一划，海水涨起来，小船就漂过去了。',
    praise: '水涨船高，说的就是你。',
  },
  [
    thing('post', [290, 100], { draw: 'box', fill: '#b8c4cf', radius: 4 }, [26, 420]),
    thing('stock', [120, -50], 'rock', 270),
    thing('boat', [-230, -40], 'sailboat', 190),
    ground('sea', -1000, { draw: 'waves', fill: BLUE, height: 16 }, 930, { anchor: [0.5, 0] }),
    thing(
      'redBtn',
      [265, 270],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#b8c4cf', radius: 18 }, size: [150, 130] },
          { look: { draw: 'circle', fill: '#e63946' }, size: [92, 92] },
        ],
      },
      [150, 130],
      withVideo,
    ),
  ],
);
