import { delay, moveByY, moveTo, sequence } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import { physics } from '../../engine/bodies.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { liquid } from '../liquid.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { organ_3 } from '../organ_3.ts';
import { pageFun } from '../pageFun.ts';
import { pool } from '../pool.ts';
import type { Report } from '../SeaLevel.ts';

/** Lower down, the food has left its shelf. */
const SHELF = 120;
const [PAST_PIN1, FOOD, PAST_FOOD, EXIT] = [1, 2, 3, 5];

export class pass_15 extends BasePass {
  tank = part(pool);
  /** The ways of the poison, when the slider goes too far to the right and to the left. */
  spills = [part(liquid, 'spillLeft'), part(liquid, 'spillRight')];
  bait = node('yuer');
  slider = part(organ_3, 'pin2');
  pin4 = part(organ_1);
  protected override _area = [-765, -235, 172, 182, 363, 743].map((x) => ({ x, y: -173 }));
  private free = false;
  private foodThere = false;
  private wayOut = false;
  private stopPhysics = () => {};

  override onLoad(): void {
    super.onLoad();
    this.stopPhysics = physics.run(this);
  }
  override onDestroy(): void {
    this.stopPhysics();
  }

  protected override begin(): void {
    const [start] = this._area;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(start.x, start.y, -1).controlEatEffect = true;
    this.setUpOrgans([
      { name: 'pin1', trigger: [pulled(165)] },
      {
        name: 'pin2',
        trigger: [
          { type: 'greater', num: 75, callback: () => this.spill(0) },
          { type: 'less', num: -210, callback: () => this.spill(1) },
          { type: 'rest', num: -150 },
        ],
      },
      { name: 'pin4', trigger: [pulled(165)] },
    ]);
    this.pin4.stop = true;
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 1000, y: 0 });
  }

  override get isDeadEnd(): boolean {
    return this.slider.MOVE_LIMIT_MAX > 0;
  }

  override callback({ type }: Report): void {
    if (type === 'pin1-0') this.passPin1();
    else if (type === 'pin4-0') this.leave();
    else if (type === 'foodTouchTheWall') {
      this.foodThere = true;
      if (this.free && !this.isOver) this.fetchFood();
    } else if (type === 'knife') this.loseOnce('die', 0);
    else if (type === 'yuer' && !this.is_full) this.bite();
  }

  private look(x: number, seconds: number): void {
    app.scene(moveTo(seconds, x, 0), false, app.Camera);
  }

  private passPin1(): void {
    const { node: mermaid, js } = this.player;
    if (this.isOver) return;
    const seconds = (this._area[PAST_PIN1].x - mermaid.x) / 350;
    js.run();
    this.moveTo(PAST_PIN1, mermaid, seconds, () => js.idle());
    app.scene(
      sequence(delay(0.5 * seconds), moveTo(seconds, 530, 0)),
      () => {
        this.free = true;
        this.pin4.stop = false;
        if (this.foodThere) this.fetchFood();
      },
      app.Camera,
    );
  }

  /** When she has set out without it, she turns back. */
  private fetchFood(): void {
    const { node: mermaid, js } = this.player;
    js.run();
    this.moveTo(FOOD, mermaid, Math.abs(this._area[FOOD].x - mermaid.x) / 250, () => {
      js.eat();
      this.wait(0.5, () => js.idle());
      this.moveTo(PAST_FOOD, mermaid, 1.7, () => {
        if (this.wayOut) this.leave();
        else this.look(937, 0.8);
      });
    });
  }

  /** Hungry, she won't get past the bait; for food that is on its way she waits. */
  private leave(): void {
    const { node: mermaid, js } = this.player;
    this.wayOut = true;
    if (!this.is_full && this.food.y < SHELF) return;
    js.run();
    this.look(937, 1.8);
    this.moveTo(EXIT, mermaid, 1.8, () => (this.is_full ? this.WinFunc() : this.loseOnce('ku', 0)));
  }

  private bite(): void {
    const { node: mermaid, js } = this.player;
    if (this.isOver) return;
    this.isOver = true;
    js.shock(0);
    for (const one of [mermaid, this.bait]) app.scene(sequence(delay(0.4), moveByY(0.5, 34)), false, one);
    this.wait(1.6, () => app.page.gameOver());
  }

  private spill(way: number): void {
    if (this.isOver) return;
    this.tank.sinkTo(0.2, 1);
    this.spills[way].pour(0, 1);
    app.sound('yeti');
    this.wait(0.8, () => this.loseOnce('die', 2.2));
  }
}
