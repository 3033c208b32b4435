import {
  type Action,
  delay,
  moveBy,
  moveTo,
  rotateBy,
  rotateTo,
  scaleTo,
  sequence,
  spawn,
} from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { GameFun } from '../GameFun.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pool } from '../pool.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';

/** A sponge over her way: soaked, it is too large to fall through its hole. */
export class pass_13 extends SeaLevel {
  chukou = node();
  sponge = node();
  tank = part(pool);
  /** Over the food, and over the sponge. */
  wells = [part(pool, 'well1'), part(pool, 'well2')];
  falls = [part(falls, 'fall1'), part(falls, 'fall2')];
  gushes = [part(falls, 'gush1'), part(falls, 'gush2')];
  lastPin = part(organ_1, 'jg5');
  private tankOpen = false;
  private foodFell = false;
  private state: 'dry' | 'soaked' | 'fallen' = 'dry';

  protected override begin(): void {
    const { food, chukou } = this;
    const initP = { x: -20, y: 0 };
    this.makeMermaid(300, -300);
    app.Camera.position = initP;
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP });
    this.setUpOrgans([
      { name: 'jg1', trigger: [pulled(-50)] },
      { name: 'jg2', trigger: [pulled(50)] },
      { name: 'jg3', trigger: [pulled(-50)] },
      { name: 'jg4', trigger: [pulled(100)] },
      { name: 'jg5', trigger: [pulled(155)] },
    ]);
  }

  override get isDeadEnd(): boolean {
    return this.state === 'fallen' || (this.tankOpen && this.state === 'dry');
  }

  override callback({ type }: Report): void {
    if (type === 'jg1-0') this.empty(0, this.foodFell);
    else if (type === 'jg2-0') this.empty(1, this.state === 'fallen');
    else if (type === 'jg3-0') this.dropFood();
    else if (type === 'jg4-0') this.dropSponge();
    else if (type === 'jg5-0') this.swim();
    else if (type === 'IAteTheFood') this.swimOut(0.5, () => this.win());
  }

  private swim(): void {
    if (this.state !== 'fallen') this.swimOut(1.5, () => this.lose('ku'));
    else {
      this.player.js.run();
      app.action(moveBy(0.5, -80, 0), () => this.lose('ku'), this.player.node);
    }
  }

  private swimOut(seconds: number, done: () => void): void {
    this.player.js.run();
    app.action(moveTo(seconds, -330, -300), done, this.player.node);
  }

  /** Input waits for it. */
  private move(thing: Node, action: Action): void {
    app.scene(action, false, thing);
  }

  /** There is water for one side only. */
  private empty(side: 0 | 1, floorOpen: boolean): void {
    if (this.tankOpen) return;
    this.tankOpen = true;
    this.tank.sinkTo(0, 1.5);
    this.falls[side].openAm(1.2);
    if (floorOpen) this.gushes[side].openAm(1.2);
    else this.wells[side].sinkTo(1, 1.2);
    const soaks = side === 1 && this.state === 'dry';
    this.move(this.sponge, soaks ? sequence(delay(1.5), spawn(scaleTo(0.8, 1.6), moveTo(0.8, 91, 5))) : delay(1.5));
    if (!soaks) return;
    this.state = 'soaked';
    this.after(1.5, () => this.wells[side].sinkTo(0, 0.8));
  }

  private dropFood(): void {
    const [well] = this.wells;
    this.foodFell = true;
    if (well.part) {
      this.gushes[0].openAm(0.5);
      well.sinkTo(0, 0.5);
    }
    this.food.run(moveBy(0.3, 0, -230));
  }

  private dropSponge(): void {
    this.lastPin.MOVE_LIMIT_MAX = 400;
    app.sound('shitou');
    if (this.state === 'soaked') {
      this.move(this.sponge, spawn(rotateTo(0.5, -20), moveTo(0.5, 96, -25)));
      return;
    }
    this.state = 'fallen';
    const land = spawn(rotateBy(0.1, -20), moveBy(0.1, -5, -8));
    const fall = sequence(spawn(rotateTo(0.6, -90), moveBy(0.6, 5, -250)), land);
    this.move(this.sponge, spawn(fall, sequence(delay(0.5), scaleTo(1, 2))));
  }
}
