import { moveTo, moveToX, moveToY } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { type Limit, type OrganEntry, past } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';

/** How each pin carries her: how far before its place, and which end of its way leads on. */
const LEGS = [
  { axis: 'y', gap: 100, end: 1 },
  { axis: 'x', gap: 100, end: 1 },
  { axis: 'y', gap: -100, end: 2 },
  { axis: 'x', gap: 100, end: 1 },
  { axis: 'y', gap: 120, end: 1 },
] as const;

/** Under the blade, in the last corridor, and behind its door. */
const [BLADE, CORRIDOR, GOAL] = [4, 5, 6];
const HURRY = 6;

/** Five pins carry her on, one after another. The next one must have been drawn back before she comes. */
export class pass_46 extends BasePass {
  knife = node();
  protected override _area = [
    { x: -210, y: -330 },
    { x: -210, y: 205 },
    { x: 120, y: 205 },
    { x: 120, y: -360 },
    { x: 550, y: -360 },
    { x: 550, y: -50 },
    { x: 860, y: -50 },
  ];
  private pins: organ_1[] = [];
  private stop = 0;
  private doorOpen = false;

  protected override begin(): void {
    const origin = { x: 0, y: 0 };
    const [start] = this._area;
    app.Camera.position = origin;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y, -1).controlEatEffect = true;
    this.pins = this.node.gather(organ_1);
    this.setUpOrgans([
      ...LEGS.map(
        (_, leg): OrganEntry => ({
          name: `pin${leg + 1}`,
          trigger: [{ type: 'push', callback: (at, _way, limit) => this.carry(leg, at, limit) }],
        }),
      ),
      {
        name: 'pin6',
        trigger: [
          past(245, (out) => {
            this.doorOpen = out;
            this.leave();
          }),
        ],
      },
    ]);
    this.startWatchWholeScene(origin, origin);
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.player.js.eat();
    else if (type === 'knife') this.loseOnce('die', 1.3);
  }

  private carry(leg: number, at: Point, limit: Limit): void {
    const { axis, gap, end } = LEGS[leg];
    const { node: mermaid } = this.player;
    if (this.stop !== leg || (mermaid[axis] - at[axis]) * gap < 0) return;
    mermaid[axis] = at[axis] + gap;
    if (limit === end) this.land(leg + 1);
  }

  private land(stop: number): void {
    this.stop = stop;
    this.player.node.position = this._area[stop];
    if (stop === BLADE) this.hurry();
    if (stop === CORRIDOR) this.leave();
    else this.meetPin(stop);
  }

  /** The next pin gives way to her, unless it bars her way and nobody has loosened it yet. */
  private meetPin(stop: number): void {
    const { axis, gap } = LEGS[stop];
    const { node: bar, ORIGINAL_POS } = this.pins[stop];
    const rest = ORIGINAL_POS[axis];
    const start = this._area[stop][axis] - gap;
    if (rest !== start && Math.abs(bar[axis] - rest) < 1) {
      this.player.js.shock(0);
      this.regret(2.7);
    } else bar.run((axis === 'x' ? moveToX : moveToY)(0.2, start));
  }

  private hurry(): void {
    this.knife.active = true;
    app.action(moveTo(1, 750, 0), false, app.Camera);
    this.after(HURRY, () => {
      if (this.stop === BLADE) this.loseOnce('ku', 1);
    });
  }

  private leave(): void {
    const { node: mermaid, js } = this.player;
    if (this.stop !== CORRIDOR || !this.doorOpen || this.isOver) return;
    this.stop = GOAL;
    js.run();
    this.moveTo(GOAL, mermaid, 1, () => this.win(1.3));
  }
}
