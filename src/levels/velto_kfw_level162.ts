import { call, fadeOut, hide, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { between, grab } from '../engine/grab.ts';
import { isOn } from '../engine/seen.ts';
import { onScreen } from './forms/area.ts';
import { thing } from './forms/scene.ts';
import { CarLevel, carLevel } from './sets/car.ts';

/** A magician's car needs no road, and his stone vanishes. */
export class velto_kfw_level162 extends CarLevel {
  hat = node();
  wand = node();

  override onLoad(): void {
    super.onLoad();
    grab(this.carNode, {
      live: () => this.free,
      step: between({ x: [-280, 280], y: [-200, 235] }),
      let: ({ tap }) => {
        if (tap && this.free && this.carNode.x === this.startNode.x) this.onCarBtn();
      },
    });
    for (const tool of [this.hat, this.wand]) {
      const { x, y } = tool;
      grab(tool, {
        live: () => this.free,
        step: onScreen,
        let: () => {
          if (this.free && this.stoneNode.active && isOn(tool, this.stoneNode)) this.conjure();
          tool.run(moveTo(0.2, x, y));
        },
      });
    }
  }

  private conjure(): void {
    this.playBtnSound();
    this.stoneNode.run(sequence(fadeOut(0.3), hide()));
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
    return this.isStart && this.stoneNode.active && parentBox(this.carNode).touches(parentBox(this.stoneNode));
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
    praise: '手起车落，石头还没反应过来。',
  },
  [thing('hat', [60, 5], 'top-hat', 170), thing('wand', [190, 30], 'magic-wand', 130)],
  { byHand: true, stop: 235 },
);
