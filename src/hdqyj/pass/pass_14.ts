import { type Action, delay, moveTo, repeatForever, scaleTo, sequence } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { past, pulled } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

/** The shark's lane, and her room below it. */
const [LANE_LEFT, LANE_RIGHT, HER_LEFT, HER_RIGHT, EXIT] = [1, 2, 3, 4, 5];
const LEFT = [-134, -66] as const;
const RIGHT = [204, -66] as const;

export class pass_14 extends BasePass {
  sharkDB = part(shark, 'shark');
  shitou = node();
  shark_is_dead = false;
  protected override _area = [
    { x: 239, y: -270 },
    { x: -112, y: -16 },
    { x: 207, y: -28 },
    { x: -112, y: -253 },
    { x: 207, y: -293 },
    { x: -200, y: -253 },
  ];
  /** In its hole, on pin 5, or on the floor, where it bars the way out. */
  private stone: 'up' | 'lane' | 'floor' = 'up';
  private foodFree = false;
  private pin1Out = false;
  private pin2Out = false;
  private pin3Out = false;
  private pin5Out = false;

  protected override begin(): void {
    const camera = { x: -5, y: 0 };
    const [start] = this._area;
    app.Camera.position = camera;
    this.sharkDB.controlEatEffect = true;
    this.makeMermaid(start.x, start.y);
    pageFun.addFoodBlink(this.food);
    this.sharkDB.node.run(
      repeatForever(
        moveTo(2.8, ...LEFT),
        delay(0.8),
        scaleTo(0.2, -1, 1),
        moveTo(2.8, ...RIGHT),
        delay(0.8),
        scaleTo(0.2, 1),
      ),
    );
    this.setUpOrgans([
      {
        name: 'pin1',
        trigger: [
          pulled(126),
          past(125, (out) => {
            this.pin1Out = out;
          }),
        ],
      },
      {
        name: 'pin2',
        trigger: [
          { type: 'greater', num: 148 },
          past(147, (out) => {
            this.pin2Out = out;
          }),
        ],
      },
      { name: 'pin3', trigger: [{ type: 'less', num: -170 }] },
      { name: 'pin4', trigger: [pulled(-125)] },
      { name: 'pin5', trigger: [pulled(-138)] },
    ]);
    this.startWatchWholeScene(camera, camera);
  }

  override get isDeadEnd(): boolean {
    return this.pin5Out;
  }

  override callback({ type }: Report): void {
    if (type === 'pin1-0') this.freeFood();
    else if (type === 'pin2-0') this.openHerCeiling();
    else if (type === 'pin3-0') this.openWayOut();
    else if (type === 'pin4-0') this.dropStone();
    else if (type === 'pin5-0') this.openFloor();
    else if (type === 'shitouHitTheshark') {
      this.shark_is_dead = true;
      this.sharkDB.die();
    } else if (type === 'sharkAteTheFood') this.fail();
    else if (type === 'shark') this.loseTo(this.sharkDB);
  }

  private freeFood(): void {
    const { sharkDB, shark_is_dead } = this;
    this.moveTo(this.pin2Out ? HER_RIGHT : LANE_RIGHT, this.food, 0.5);
    this.foodFree = true;
    if (!shark_is_dead) app.action(sequence(scaleTo(0.2, -1, 1), moveTo(0.6, ...RIGHT)), false, sharkDB.node);
  }

  private openHerCeiling(): void {
    if (!this.shark_is_dead) {
      this.attack(-1, moveTo(0.5, ...RIGHT), delay(0.2));
    } else if (this.pin1Out) {
      this.moveTo(this.foodFree ? HER_RIGHT : LANE_RIGHT, this.food, 0.5);
    }
  }

  private openWayOut(): void {
    const { node: mermaid, js } = this.player;
    this.pin3Out = true;
    if (this.pin5Out && this.stone === 'floor') {
      js.ku();
      this.fail();
    } else if (this.pin5Out && !this.shark_is_dead) this.attackFromBelow();
    else {
      this.moveTo(EXIT, mermaid, 1, () => {
        if (this.is_full && this.stone !== 'floor') {
          this.win(0.5);
        } else {
          js.ku();
          this.fail();
        }
      });
    }
  }

  private dropStone(): void {
    const { node: fish } = this.sharkDB;
    this.stone = this.pin5Out ? 'floor' : 'lane';
    app.sound('shitou');
    this.moveTo(this.pin5Out ? HER_LEFT : LANE_LEFT, this.shitou, 0.5, () => {
      if (this.shark_is_dead) return;
      fish.scaleX = -1;
      app.action(sequence(moveTo(1, ...RIGHT), scaleTo(0.2, 1)), false, fish);
    });
  }

  private openFloor(): void {
    this.pin5Out = true;
    if (this.stone === 'lane') {
      this.stone = 'floor';
      this.moveTo(HER_LEFT, this.shitou, 0.5);
    } else if (this.pin3Out && !this.shark_is_dead) this.attackFromBelow();
  }

  private attackFromBelow(): void {
    this.attack(1, moveTo(0.5, ...LEFT), moveTo(0.3, LEFT[0], -270), scaleTo(0.2, -1, 1));
  }

  /** The way ends where she has waited. */
  private attack(scaleX: 1 | -1, ...way: Action[]): void {
    const { node: fish, DB } = this.sharkDB;
    const [{ x, y }] = this._area;
    fish.scaleX = scaleX;
    app.scene(
      sequence(...way, moveTo(0.4, x, y)),
      () => {
        DB.play('xiao');
        this.fail();
      },
      fish,
    );
  }

  private fail(): void {
    this.wait(0.5, () => app.page.gameOver());
  }
}
