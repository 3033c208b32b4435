import { call, delay, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import type { Point } from '../engine/geometry.ts';
import { manyFingers } from '../engine/hands.ts';
import type { Node } from '../engine/node.ts';
import { onLift, onSwipe, onWag, touched } from './forms/gestures.ts';
import { host } from './forms/host.ts';
import { ButtonLevel } from './forms/options.ts';
import { type PostureHold, SPILLS, watchPosture } from './forms/posture.ts';
import { group, level, thing } from './forms/scene.ts';

const UP: Point = { x: 0, y: 1 };

/** Who holds the envelope while the phone is tipped or shaken sees the cheque slide out. */
export class velto_kfw_level156 extends ButtonLevel {
  allNode = node('all');
  checkNode = node();
  wrongNode = node('wrong');
  /** The envelope has slid away: the level starts anew once the phone is upright. */
  only0 = false;
  private postures: { hold: PostureHold; way: Point }[] = [];
  private lying = 0;
  private held = () => false;

  override onLoad(): void {
    manyFingers(this.node);
    this.postures = SPILLS.map(([gesture, way]) => ({ hold: watchPosture(this, gesture), way }));
    this.held = touched(this.allNode);
    onLift(this.allNode, () => this.onBtn());
    // Or a hand opens the flap, or shakes it all out.
    const live = () => this.only1 && this.only2;
    onSwipe(this.allNode, (way) => way === 'up' && this.find(UP), live, 80);
    onWag(this.allNode, () => this.find(UP), live);
  }

  onBtn(): void {
    if (this.only1) this.crossOut(this.wrongNode);
  }

  protected override tick(dt: number): void {
    const way = this.postures.find(({ hold }) => hold.isStart)?.way;
    if (this.only0 && !way) {
      this.only0 = false;
      bus.emit('game_initLevel');
    }
    this.lying = way ? this.lying + dt : 0;
    if (!way || this.lying <= 0.1 || !this.only2) return;
    if (this.held()) this.find(way);
    else {
      this.only2 = false;
      this.only0 = true;
      this.slide(this.allNode, way, 280, () => this.onBtn());
    }
  }

  private find(way: Point): void {
    this.only1 = false;
    this.only2 = false;
    this.slide(this.checkNode, way, 300, () => this.playRightAction());
  }

  private slide(node: Node, { x, y }: Point, far: number, then: () => void): void {
    node.run(sequence(moveBy(0.4, far * x, 0.7 * far * y), delay(0.3), call(then)));
  }

  override playRightAction(): void {
    for (const { hold } of this.postures) hold.stop();
    host.vibrate();
    super.playRightAction();
  }
}

export default level(
  velto_kfw_level156,
  {
    ask: '支票在哪儿？快找出来！',
    hint: '抓住信封，倒一倒。',
    answer: '按住信封别松手，把手机往右转四分之一圈，支票就滑出来了。',
    praise: '金额写着：一百万个赞。',
  },
  [
    group(
      'all',
      [-70, -10],
      [
        thing(
          'check',
          [0, -10],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', radius: 8, fill: '#bfe3c6' }, size: [290, 150] },
              { look: { draw: 'text', lines: ['支票'], size: 56 }, size: [290, 150], at: [0, 26] },
              { look: { draw: 'text', lines: ['￥1,000,000'], size: 36 }, size: [290, 150], at: [0, -36] },
            ],
          },
          [290, 150],
        ),
        thing('envelope', [0, 0], 'envelope', 400),
      ],
      { size: [400, 330] },
    ),
  ],
  { tick: [0, -270] },
);
