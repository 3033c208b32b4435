import { fadeIn, moveTo, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import { app } from '../app.ts';
import { falls } from '../falls.ts';
import { GameFun } from '../GameFun.ts';
import { past, pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { pool } from '../pool.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const AT_FIRE: Point = { x: -590, y: -60 };
const AT_SHARK: Point = { x: -1170, y: -60 };
const PAST_GATE: Point = { x: -1344, y: -76 };

/** The shark's way: over the gate, down beside the food, and into the pit. */
const OVER: Point = { x: -1375, y: 150 };
const BESIDE: Point = { x: -1375, y: -85 };
const PIT: Point = { x: -1375, y: -330 };

export class pass_3 extends SeaLevel {
  sharkDB = part(shark, 'shark');
  chukou = node();
  blade = node('knife');
  fire = node();
  steam = node();
  tank = part(pool);
  shui = part(falls);
  locks = nodes('lock');
  jg2 = part(organ_1);
  jg4 = part(organ_1);
  jg5 = part(organ_1);
  private her: 'start' | 'fire' | 'shark' | 'food' = 'start';
  private fish: 'den' | 'beside' | 'pit' = 'den';
  private fireOut = false;
  private floorOpen = false;

  protected override begin(): void {
    const { food, chukou, blade } = this;
    const initP = { x: -100, y: 0 };
    this.makeMermaid(0, 0).controlEatEffect = true;
    app.Camera.position = initP;
    GameFun.rookieNuide({
      food,
      chukou,
      player: this.player.node,
      initP,
      c: () => {
        blade.active = this.her === 'start';
      },
    });
    [this.jg2.throughRing, this.jg4.throughRing] = this.locks;
    // Wide windows show these two before she gets there.
    this.jg4.stop = true;
    this.jg5.stop = true;
    this.setUpOrgans([
      {
        name: 'jg1',
        trigger: [past(-50, (out) => this.unlock(0, out)), pulled(-100)],
      },
      { name: 'jg2', trigger: [pulled(100)] },
      {
        name: 'jg3',
        trigger: [past(52, (out) => this.unlock(1, out)), pulled(100)],
      },
      { name: 'jg4', trigger: [pulled(-100)] },
      {
        name: 'jg5',
        trigger: [
          { type: 'less', num: -140, disposable: true },
          { type: 'less', num: -365, disposable: true },
          { type: 'rest', num: -140 },
        ],
      },
      {
        name: 'jg6',
        trigger: [
          { type: 'less', num: -155, disposable: true },
          { type: 'less', num: -325, disposable: true },
          { type: 'rest', num: -155 },
        ],
      },
    ]);
  }

  override callback({ type }: Report): void {
    if (type === 'jg1-1') this.unlock(0, true);
    else if (type === 'jg2-0') this.swimToFire();
    else if (type === 'jg3-1') this.putOut();
    else if (type === 'jg4-0') this.swimToShark();
    else if (type === 'jg5-0') this.freeShark();
    else if (type === 'jg5-1') this.swimToFood();
    else if (type === 'jg6-0') this.openFloor();
    else if (type === 'jg6-1') this.dropFood();
    else if (type === 'IAteTheFood') this.wait(1, () => this.win());
    else if (type === 'knife' && this.her === 'start') this.strike(moveTo(0.1, 60, -70));
    else if (type === 'shark') this.loseTo(this.sharkDB);
    else if (type === 'sharkAteTheFood') {
      this.player.js.ku();
      this.loseTo(this.sharkDB);
    }
  }

  /** Each lock gives way once the pin before it has been drawn far enough, and for good. */
  private unlock(i: number, open: boolean): void {
    if (!open) return;
    this.locks[i].active = false;
    if (i) this.jg4.MOVE_LIMIT_MIN = -200;
    else this.jg2.MOVE_LIMIT_MAX = 200;
  }

  private go(to: Point, view: Point, next: organ_1): void {
    const { node: mermaid, js } = this.player;
    js.run();
    app.scene(moveTo(1, view.x, view.y), false, app.Camera);
    app.scene(
      moveTo(1, to.x, to.y),
      () => {
        js.idle();
        next.stop = false;
      },
      mermaid,
    );
  }

  // --- blades and fire

  private swimToFire(): void {
    const { fire } = this;
    this.her = 'fire';
    this.blade.stopAllActions();
    this.go(AT_FIRE, AT_FIRE, this.jg4);
    if (this.fireOut) return;
    fire.active = true;
    fire.run(spawn(fadeIn(0.3), scaleTo(9, 2.2)));
    this.after(9, () => {
      if (this.fireOut || this.her !== 'fire') return;
      this.lose('die');
    });
  }

  private putOut(): void {
    this.unlock(1, true);
    this.fireOut = true;
    this.tank.sinkTo(0, 0.8);
    this.shui.openAm(0.7);
    app.sound('zhengqi');
    this.after(0.3, () => {
      this.steam.active = this.fire.active;
      this.fire.active = false;
    });
  }

  // --- the shark

  private swimToShark(): void {
    this.her = 'shark';
    this.go(AT_SHARK, { x: -1311, y: -60 }, this.jg5);
  }

  private freeShark(): void {
    const { node: fish } = this.sharkDB;
    this.fish = 'beside';
    const way = [moveTo(0.6, OVER.x, OVER.y), moveTo(0.5, BESIDE.x, BESIDE.y)];
    app.scene(sequence(...way), () => this.floorOpen && this.sinkShark(), fish);
  }

  private openFloor(): void {
    this.floorOpen = true;
    if (this.fish === 'beside') this.sinkShark();
  }

  private sinkShark(): void {
    this.fish = 'pit';
    app.scene(moveTo(0.5, PIT.x, PIT.y), false, this.sharkDB.node);
  }

  /** Into the pit, where the shark gets it, or nobody. */
  private dropFood(): void {
    const { food, sharkDB } = this;
    app.scene(
      moveTo(0.5, food.x, PIT.y),
      () => {
        if (this.fish === 'pit') app.scene(moveTo(0.5, food.x, PIT.y), false, sharkDB.node);
        else this.lose('ku', 1);
      },
      food,
    );
  }

  private swimToFood(): void {
    const { food } = this;
    const { node: mermaid, js } = this.player;
    this.her = 'food';
    js.run();
    const way = [moveTo(0.4, PAST_GATE.x, PAST_GATE.y), moveTo(0.4, food.x, food.y)];
    app.scene(sequence(...way), () => js.idle(), mermaid);
  }
}
