import { fadeOut, moveTo, rotateBy, sequence, spawn } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { GameFun } from '../GameFun.ts';
import { liquid } from '../liquid.ts';
import { to, turn } from '../moves.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pool } from '../pool.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';

const BOTTOM = { x: -83, y: -298 };
const EXIT = { x: 96, y: 0 };
/** How far the stone carries the food before a wall holds it back, and when nothing is left under it. */
const [CARRIED, GONE] = [30, 170];

/**
 * One wide shaft: water and the food on pin 1, lava on pin 2, her pool below. Lava that the water has turned to stone
 * is a piston: drawn to the right it drives the water out of its duct, over pin 1 and down.
 */
export class pass_9 extends SeaLevel {
  chukou = node();
  /** The water on pin 1, seen while it runs out. */
  tank = part(pool);
  duct = part(liquid);
  well = part(liquid);
  lava = part(pool);
  stone = node();
  quench = part(liquid);
  spill = part(liquid);
  wash = part(liquid);
  steam = nodes();
  pin1 = part(organ_1);
  pin2 = part(organ_1);
  private foodOn: 'pin 1' | 'stone' | null = 'pin 1';

  protected override begin(): void {
    const { food, chukou } = this;
    const initP = { x: 0, y: 0 };
    this.makeMermaid(200, -295);
    app.Camera.position = initP;
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP });
    this.setUpOrgans([
      {
        name: 'pin1',
        trigger: [{ type: 'greater', num: 50, disposable: true }, pulled(200)],
      },
      {
        name: 'pin2',
        trigger: [
          { type: 'push', callback: () => this.carryFood() },
          { type: 'greater', num: 50, disposable: true },
          { type: 'greater', num: 200, disposable: true },
        ],
      },
      { name: 'pin3', trigger: [pulled(150)] },
    ]);
  }

  override callback({ type }: Report): void {
    if (type === 'pin1-0') this.petrify();
    else if (type === 'pin1-1') this.dropFood();
    else if (type === 'pin2-1' && !this.stone.active) this.pour();
    else if (type === 'pin2-2') this.drive();
    else if (type === 'pin3-0') this.swim();
    else if (type === 'IAteTheFood') this.swimOut(() => this.win());
  }

  private get slid(): number {
    return this.pin2.node.x - this.pin2.ORIGINAL_POS.x;
  }

  // --- lava

  /** What has run out keeps the pin from going back. */
  private petrify(): void {
    this.pin1.MOVE_LIMIT_MIN = 50;
    app.sound('shuiliu');
    this.duct.clear();
    this.duct.pour(0, 0.01);
    this.tank.node.active = true;
    this.tank.sinkTo(0, 0.6);
    this.quench.pour(0, 0.2);
    this.wait(0.7, () => {
      this.quench.clear();
      this.lava.node.active = false;
      this.stone.active = true;
      this.steam[0].active = true;
      app.sound('zhengqi');
    });
  }

  /** It makes her pool boil. */
  private pour(): void {
    app.sound('yeti');
    this.pin2.node.run(fadeOut(0.1));
    this.lava.sinkTo(0, 0.8);
    this.spill.pour(0, 0.8);
    this.wait(0.9, () => {
      this.spill.clear();
      this.spill.pour(1, 0.01);
      for (const puffs of this.steam.slice(1)) puffs.active = true;
      app.sound('zhengqi');
    });
    this.wait(1.5, () => this.lose('die'));
  }

  private drive(): void {
    const { wash, food } = this;
    const overPin = this.foodOn === 'pin 1';
    wash.pour(overPin ? 0 : 1, 0.6);
    this.well.pour(1, 2);
    this.after(1.8, () => wash.clear());
    app.sound('shuiliu');
    if (!overPin) return;
    this.foodOn = null;
    const way = sequence(moveTo(0.4, -214, food.y), moveTo(0.4, -214, -150), to(BOTTOM, 0.2));
    app.action(spawn(way, rotateBy(1, -360)), false, food);
  }

  // --- the food

  private dropFood(): void {
    if (!this.foodOn) return;
    this.foodOn = 'stone';
    app.action(moveTo(0.2, -88, 200), () => this.carryFood(), this.food);
  }

  private carryFood(): void {
    const { food, slid } = this;
    if (this.foodOn !== 'stone') return;
    if (slid > GONE) {
      this.foodOn = null;
      app.action(to(BOTTOM, 0.5), false, food);
    } else food.x = Math.min(slid, CARRIED) - 88;
  }

  // --- her way

  private swim(): void {
    this.player.js.run();
    app.scene(moveTo(1, -60, -285), () => this.swimOut(() => this.lose('ku')), this.player.node);
  }

  private swimOut(done: () => void): void {
    this.player.js.run();
    app.action(sequence(moveTo(1, -60, 0), turn(-1), to(EXIT, 0.5)), done, this.player.node);
  }
}
