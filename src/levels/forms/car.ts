import { call, delay, ease, moveBy, repeatForever, rotateBy, sequence, spawn } from '../../engine/actions.ts';
import { clip, node, nodes } from '../../engine/bindings.ts';
import { elasticIn } from '../../engine/curves.ts';
import { ClassicLevel } from './classic.ts';

/** Once started, a car drives to the stop sign by itself; a stone in its way throws it back to the start. */
export abstract class CarLevel extends ClassicLevel {
  startNode = node();
  carNode = node();
  wheelNode = nodes('wheel');
  carBtnNode = node('btn');
  stoneNode = node();
  stonePosNode = node();
  guidepostNode = node();
  wrongNode = node('wrong');
  collideAudio = clip('velto_kfw_smash');
  isStart = false;
  /** 1 drives to the right, -1 to the left, 0 stands. */
  direction = 1;

  override onLoad(): void {
    this.initCar();
    this.poll(0.05, () => this.drive());
  }

  protected abstract arrived(): boolean;
  protected abstract crashed(): boolean;

  protected drive(): void {
    this.lookForStop();
    this.lookForStone();
    this.roll();
  }

  protected lookForStop(): void {
    if (this.only1 && this.arrived()) this.arrive();
  }
  protected lookForStone(): void {
    if (this.only1 && this.only2 && this.crashed()) this.stoneAction();
  }
  protected roll(): void {
    if (this.only1 && this.only2 && this.isStart) this.carNode.x += 5 * this.direction;
  }

  /** The car stands right at the sign. */
  protected get atStop(): boolean {
    const [car, sign] = [this.carNode, this.guidepostNode];
    return Math.abs(sign.x - car.x) < 110 && Math.abs(sign.y - car.y) < 30;
  }

  protected arrive(): void {
    this.only1 = false;
    this.direction = 0;
    this.wheelRotation(0);
    this.playRightAction();
  }

  protected get mayStart(): boolean {
    return this.only1;
  }

  onCarBtn(): void {
    if (!this.mayStart) return;
    this.carBtnNode.active = false;
    this.isStart = true;
    this.wheelRotation(this.direction);
  }

  wheelRotation(direction: number): void {
    for (const wheel of this.wheelNode) {
      wheel.stopAllActions();
      if (direction) wheel.run(repeatForever(rotateBy(1, 360 * direction)));
    }
  }

  stoneAction(): void {
    this.only2 = false;
    this.direction = 0;
    this.sound(this.collideAudio);
    this.knock();
    this.carRebound();
  }

  /** What the crash does to the stone. */
  protected knock(): void {
    this.stoneNode.run(rotateBy(0.5, 90));
  }
  protected knockAway(): void {
    this.stoneNode.run(spawn(rotateBy(0.5, 180), moveBy(0.5, 100, 0)));
  }

  /** Seconds in which the car bounces back. */
  protected readonly rebound: number = 0.1;

  carRebound(): void {
    this.carNode.run(
      sequence(
        ease(moveBy(this.rebound, -15, 0), elasticIn),
        delay(1),
        call(() => this.playWrongAction()),
      ),
    );
  }

  playWrongAction(): void {
    this.crossOut(this.wrongNode, { after: () => this.init() });
  }

  init(): void {
    this.initCar();
    this.only2 = true;
  }

  initCar(): void {
    this.isStart = false;
    this.carBtnNode.active = true;
    this.direction = 1;
    this.carNode.x = this.startNode.x;
    this.wheelRotation(0);
    this.resetStone();
  }

  protected resetStone(): void {
    this.stoneNode.position = this.stonePosNode.position;
    this.stoneNode.rotation = 0;
  }
}
