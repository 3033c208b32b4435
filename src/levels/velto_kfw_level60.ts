import { bezierTo, call, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';
import { CarLevel } from './sets/car.ts';

/** Phone and car take off together. */
export class velto_kfw_level60 extends CarLevel {
  flyNode = node('flyPos');
  middlePos = node();
  protected override readonly rebound = 0.2;
  private posture!: PostureHold;

  override onLoad(): void {
    super.onLoad();
    this.posture = watchPosture(this, 'THROW');
  }

  protected override drive(): void {
    this.lookForStone();
    this.roll();
    this.lookForStop();
  }

  protected arrived(): boolean {
    return this.posture.isStart && Math.abs(this.carNode.x - this.flyNode.x) < 30;
  }
  protected crashed(): boolean {
    const [car, stone] = [this.carNode, this.stoneNode];
    return car.x > stone.x - 200 && car.x < stone.x && car.y < stone.y + 60;
  }

  protected override arrive(): void {
    this.only1 = false;
    this.direction = 0;
    this.carFly();
  }

  carFly(): void {
    const { carNode, startNode, guidepostNode, middlePos } = this;
    carNode.run(
      sequence(
        bezierTo(1, carNode.position, middlePos.position, { x: guidepostNode.x - 25, y: startNode.y }),
        call(() => this.playRightAction()),
      ),
    );
  }

  override playRightAction(): void {
    this.posture.stop();
    super.playRightAction();
  }
}
