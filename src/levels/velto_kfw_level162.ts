import { call, moveTo, sequence } from '../engine/actions.ts';
import { parentBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { thing } from './forms/scene.ts';
import { CarLevel, carLevel } from './sets/car.ts';

/** A magician's car needs no road. */
export class velto_kfw_level162 extends CarLevel {
  override onLoad(): void {
    super.onLoad();
    const car = this.carNode;
    car.on('touch-move', (event: TouchEvent) => {
      if (!this.free) return;
      if (car.x < -280) car.x = -280;
      else if (car.x > 280) car.x = 280;
      else if (car.y < -200) car.y = -192;
      else if (car.y > 235) car.y = 235;
      else {
        car.position = { x: car.x + event.delta.x, y: car.y + event.delta.y };
        event.stopPropagation();
      }
    });
    car.on('touch-end', () => {
      if (this.free && car.x === this.startNode.x && car.y > -196 && car.y < -191) this.onCarBtn();
    });
  }

  private get free(): boolean {
    return this.only1 && this.only2 && !this.isStart;
  }

  protected arrived(): boolean {
    return parentBox(this.carNode).touches(parentBox(this.guidepostNode));
  }
  protected override arrive(): void {
    const { x, y } = this.guidepostNode;
    this.only1 = false;
    this.direction = 0;
    this.carNode.run(
      sequence(
        moveTo(0.2, x, y),
        call(() => this.playRightAction()),
      ),
    );
  }

  protected crashed(): boolean {
    return parentBox(this.carNode).touches(parentBox(this.stoneNode));
  }
  protected override knock(): void {
    this.knockAway();
  }

  override initCar(): void {
    super.initCar();
    this.carNode.y = this.startNode.y;
  }
}

export default carLevel(
  velto_kfw_level162,
  {
    ask: '你是魔术师，请把车开到停车牌。',
    hint: '魔术师从不走寻常路。',
    answer: '用手指把车拎起来，从石头上方飞过去，放到停车牌上。',
    praise: '交警看完，默默鼓起了掌。',
  },
  [thing('hat', [-250, 190], 'top-hat', 160), thing('wand', [-110, 210], 'magic-wand', 130)],
  { byHand: true, stop: 235 },
);
