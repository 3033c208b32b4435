import { moveBy, moveByY, moveToX, sequence } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { BaitCollider } from '../BaitCollider.ts';
import { BasePass } from '../BasePass.ts';
import { falls } from '../falls.ts';
import { turn } from '../moves.ts';
import { past, pulled } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const START = { x: -167, y: -329 };
/** From the floor of the wells to the passage above them. */
const DEPTH = 350;

/** Water presses her down into the last well, and without it the bubbles bring her up again. */
export class pass_38 extends BasePass {
  shark = part(shark);
  yuer = part(BaitCollider);
  shui = part(falls);
  bubbles = node();
  private fish: 'below' | 'rising' | 'up' | 'away' = 'below';
  private her: 'start' | 'away' | 'above' | 'fed' = 'start';
  private hasWater = false;
  private wayUp = false;
  private farGate = false;

  protected override begin(): void {
    const camera = { x: 0, y: -30 };
    app.Camera.position = camera;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(START.x, START.y, -1);
    this.yuer.onCatch = () => {
      if (this.wayUp && this.her === 'start') this.swim();
    };
    this.setUpOrgans([
      { name: 'pin1', trigger: [past(130, (out) => this.pour(out))] },
      {
        name: 'pin2',
        trigger: [
          { type: 'switch', switchNum: 130, callback: () => this.freeShark() },
          past(280, (out) => this.moveFarGate(out), 1),
        ],
      },
      { name: 'pin3', trigger: [{ type: 'less', num: -130, disposable: true, callback: () => this.openHerWay() }] },
      { name: 'pin4', trigger: [pulled(-120, () => this.dropBait())] },
    ]);
    this.startWatchWholeScene(camera, camera);
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') {
      this.her = 'fed';
      this.player.node.scaleX = -1;
      this.leave();
    } else if (type === 'yuer') this.loseOnce('die', 0.5);
    else if (type === 'sharkAteTheFood') this.loseOnce('ku', 0.5);
    else if (type === 'shark') this.after(0.5, () => this.loseTo(this.shark));
  }

  private pour(on: boolean): void {
    this.hasWater = on;
    this.bubbles.active = !on;
    if (on) this.shui.openAm();
    else this.shui.closeAm();
    this.sink();
    this.leave();
  }

  private dropBait(): void {
    this.yuer.node.run(moveByY(0.5, -155));
  }

  // --- the shark

  private freeShark(): void {
    const { node: fish } = this.shark;
    if (this.fish !== 'below') return;
    this.fish = 'rising';
    app.action(
      sequence(turn(-1), moveByY(0.5, DEPTH)),
      () => {
        this.fish = 'up';
        if (this.her === 'above') app.scene(moveToX(0.5, this.player.node.x), false, fish);
        else if (this.farGate) this.hunt(this.food.x);
        else if (this.wayUp) this.hunt(START.x);
      },
      fish,
    );
  }

  /** Down into another well. */
  private hunt(x: number): void {
    const { node: fish } = this.shark;
    this.fish = 'away';
    app.scene(sequence(turn(x > fish.x ? 1 : -1), moveToX(0.5, x), moveByY(0.5, -DEPTH)), false, fish);
  }

  private moveFarGate(open: boolean): void {
    this.farGate = open;
    this.sink();
    if (this.fish === 'up' && !this.yuer.isSpent) this.hunt(this.food.x);
    else this.leave();
  }

  // --- the mermaid

  private openHerWay(): void {
    this.wayUp = true;
    if (this.fish === 'below' || this.yuer.isSpent) this.swim();
    else if (this.fish === 'up') this.hunt(START.x);
  }

  private swim(): void {
    const { node: mermaid, js } = this.player;
    this.her = 'away';
    js.run();
    app.action(
      sequence(moveByY(0.5, DEPTH), moveBy(1, DEPTH, 0)),
      () => {
        this.her = 'above';
        js.idle();
        this.sink();
      },
      mermaid,
    );
  }

  /** The bubbles hold her up until the water comes. */
  private sink(): void {
    if (this.her !== 'above' || !this.hasWater || !this.farGate) return;
    this.her = 'away';
    app.scene(moveByY(0.5, -DEPTH), false, this.player.node);
  }

  private leave(): void {
    const { node: mermaid, js } = this.player;
    if (this.her !== 'fed' || this.hasWater || !this.farGate || this.isOver) return;
    this.isOver = true;
    js.run();
    app.scene(sequence(moveByY(0.5, 300), moveBy(0.3, 150, 0)), () => this.win(0.5), mermaid);
  }
}
