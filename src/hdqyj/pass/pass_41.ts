import {
  call,
  delay,
  fadeOut,
  moveByX,
  moveTo,
  moveToX,
  moveToY,
  repeatForever,
  sequence,
} from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { GameFun } from '../GameFun.ts';
import { past } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { organ_3 } from '../organ_3.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const LEFT_VIEW = { x: -290, y: 0 };
const RIGHT_VIEW = { x: 400, y: 0 };
/** The shaft under the slider, and the water behind the saw. */
const [SHAFT, REFUGE] = [-273, 108];
const SHARK_SPEED = 60;

/**
 * The slider carries her and a stone: moved to the left it lets the stone go first, which breaks the board in the
 * shaft below, moved to the right it lets her go first. On the floor a saw and a shark are on her way, and behind
 * them four gates, each with the key of the next.
 */
export class pass_41 extends BasePass {
  chukou = node();
  shitou = node();
  board = node();
  halves = nodes('half');
  saw = node('knife');
  cage = node();
  shark = part(shark);
  pin0 = part(organ_3);
  pin1 = part(organ_1);
  pin3 = part(organ_1);
  pin4 = part(organ_1);
  pin5 = part(organ_1);
  locks = nodes('lock');
  private sheIsDown = false;
  private stoneIsDown = false;
  private inRefuge = false;
  private readonly open = new Set<string>();

  protected override begin(): void {
    const { food, chukou, saw } = this;
    this.makeMermaid(-462, 244, -1).controlEatEffect = true;
    pageFun.addFoodBlink(food);
    app.Camera.position = { x: 100, y: 0 };
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP: LEFT_VIEW });
    saw.run(repeatForever(moveToY(0.5, -85), moveToY(0.5, -213), delay(1)));
    for (const [i, pin] of [this.pin1, this.pin3, this.pin4, this.pin5].entries()) {
      pin.throughRing = this.locks[i];
      pin.lock(true);
    }

    const key = (num: number, pin: organ_1) => past(num, (out) => pin.lock(!out));
    const gate = (name: string, num: number) =>
      past(
        num,
        (out) => {
          if (out) this.open.add(name);
          else this.open.delete(name);
          this.leave();
        },
        1,
      );
    this.setUpOrgans([
      {
        name: 'pin0',
        trigger: [
          { type: 'less', num: -230, disposable: true, callback: () => this.dropStone() },
          { type: 'less', num: -430, disposable: true, callback: () => this.letHerDown() },
          { type: 'greater', num: 230, disposable: true, callback: () => this.letHerDown() },
          { type: 'greater', num: 430, disposable: true, callback: () => this.dropStone() },
        ],
      },
      { name: 'pin1', trigger: [{ type: 'less', num: -140, disposable: true, callback: () => this.passSaw() }] },
      { name: 'pin2', trigger: [key(50, this.pin3), gate('pin2', 150)] },
      { name: 'pin3', trigger: [key(-60, this.pin4), gate('pin3', -250)] },
      { name: 'pin4', trigger: [key(60, this.pin5), gate('pin4', 150)] },
      { name: 'pin5', trigger: [gate('pin5', 150)] },
    ]);
  }

  override get isDeadEnd(): boolean {
    return this.pin0.MOVE_LIMIT_MAX > 0;
  }

  override callback({ type, node }: Report): void {
    if (type === 'shark') {
      this.isOver = true;
      this.loseFight(this.shark);
    } else if (type === 'knife' && node) {
      app.Camera.stopAllActions();
      this.loseOnce('die', 0.5);
    }
  }

  override gameState(state: 1 | 2): void {
    this.pause(state, this.saw, this.shark.node);
  }

  // --- the slider

  private letHerDown(): void {
    const { node: mermaid, js } = this.player;
    this.sheIsDown = true;
    js.run();
    const toBoard = sequence(moveToY(0.5, 60), moveToX(0.5, SHAFT), moveToY(0.5, -69));
    if (!this.stoneIsDown) app.scene(toBoard, () => this.rest(), mermaid);
    else {
      const toFloor = () => {
        this.pin1.lock(false);
        this.rest();
      };
      app.scene(sequence(toBoard, moveToY(1, -291)), toFloor, mermaid);
    }
  }

  private dropStone(): void {
    const { shitou, board, halves } = this;
    this.stoneIsDown = true;
    app.sound('shitou');
    if (this.sheIsDown) {
      app.scene(moveToY(0.8, 0), () => this.loseOnce('die', 0.5), shitou);
      return;
    }
    const crack = call(() => {
      board.active = false;
      for (const [i, half] of halves.entries()) {
        half.active = true;
        half.run(moveByX(0.2, i ? 50 : -50));
        half.run(sequence(delay(0.2), fadeOut(0.2)));
      }
    });
    app.scene(sequence(moveToY(1, -137), crack, moveToY(1, -491)), false, shitou);
  }

  // --- the floor

  private passSaw(): void {
    const { saw, cage, shark: fish } = this;
    const { node: mermaid, js } = this.player;
    js.run();
    app.scene(
      moveToX(1.5, REFUGE),
      () => {
        js.idle();
        app.action(moveToY(0.3, -85), false, saw);
      },
      mermaid,
    );
    const show = (seconds: number, { x, y }: typeof LEFT_VIEW) => moveTo(seconds, x, y);
    const freeShark = call(() => {
      fish.DB.play('xiao');
      cage.run(fadeOut(0.5));
    });
    app.scene(
      sequence(show(1.5, RIGHT_VIEW), delay(1), show(2, LEFT_VIEW), freeShark, delay(1), show(2, RIGHT_VIEW)),
      () => {
        fish.DB.play('daiji');
        app.action(moveToX((REFUGE - fish.node.x) / SHARK_SPEED, REFUGE), false, fish.node);
        this.inRefuge = true;
        this.leave();
      },
      app.Camera,
    );
  }

  private leave(): void {
    const { node: mermaid, js } = this.player;
    if (!this.inRefuge || this.open.size < 4) return;
    this.shark.node.stopAllActions();
    js.run();
    app.scene(sequence(moveToX(0.7, 380), moveToY(0.4, -105), moveToX(0.9, 790)), () => this.WinFunc(), mermaid);
  }
}
