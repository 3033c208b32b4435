import { call, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { hidden, INK, level, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** Two pulls, as with any old lamp. */
export class velto_kfw_level279 extends TouchLevel {
  bulbOn = node();
  bulbOff = node();
  moveY = 0;
  /** Pulls done so far. */
  animTimes = 0;
  private readonly targetAnimTimes = 2;

  override onLoad(): void {
    const eachDis = (this.bulbOff.y - this.bulbOn.y) / this.targetAnimTimes;
    this.bulbOn.on('touch-start', () => {
      if (this.only1) this.isClicked = true;
    });
    this.bulbOn.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.isClicked) return;
      this.moveY += event.delta.y;
      if (this.moveY < -50) this.pull(eachDis);
    });
    onLift(this.bulbOn, () => {
      this.isClicked = false;
    });
  }

  private pull(by: number): void {
    this.only1 = false;
    this.isClicked = false;
    this.moveY = 0;
    this.bulbOn.run(
      sequence(
        moveBy(0.3, 0, by),
        call(() => this.pulled()),
      ),
    );
  }

  private pulled(): void {
    if (++this.animTimes < this.targetAnimTimes) {
      this.only1 = true;
      return;
    }
    this.bulbOn.active = false;
    this.bulbOff.active = true;
    this.playRightAction();
  }
}

const bulb = (picture: string, glow: boolean): Shape => ({
  draw: 'layers',
  layers: [
    ...(glow
      ? [{ look: { draw: 'circle', fill: 'rgba(255, 221, 87, 0.35)', stroke: null }, size: [300, 300] } as const]
      : []),
    { look: picture, size: [210, 210], rotation: 180 },
  ],
});

export default level(
  velto_kfw_level279,
  {
    ask: '该睡觉了，把灯关掉！',
    hint: '没有开关，只有一根绳。',
    answer: '抓住灯泡往下拽。一下不够，就拽两下。',
    praise: '电工：谢谢老板，明早见。',
  },
  [
    thing('ceiling', [0, 395], { draw: 'box', fill: '#d99a63', radius: 8 }, [220, 30]),
    thing('cord', [0, 170], { draw: 'box', fill: INK, stroke: null, radius: 3 }, [8, 440]),
    hidden(thing('bulbOff', [0, -120], bulb('own/bulb-off', false), 300)),
    thing('bulbOn', [0, 160], bulb('light-bulb', true), 300),
    thing('bed', [-205, -325], 'person-in-bed-light', 270),
  ],
  { tick: [190, -180] },
);
