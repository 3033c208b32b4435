import { nodes } from '../../engine/bindings.ts';
import { INK, RED, type Shape } from '../../engine/look/shapes.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { AutoLevel } from './auto.ts';

/** A button on its ring, up or pressed. */
export const knob = (fill: string, pressed: boolean): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#cfd8dc' }, size: [130, 110], at: [0, -10] },
    { look: { draw: 'circle', fill: INK }, size: [100, 80], at: [0, pressed ? -6 : -4] },
    { look: { draw: 'circle', fill }, size: [96, 76], at: [0, pressed ? 0 : 14] },
  ],
});

export const relook = (node: Node, look: Look): void => {
  (node.get(Sprite) as Sprite).look = look;
};

/** Lamps that are lit by buttons, each in a way of its own. */
export abstract class BulbsLevel extends AutoLevel {
  bulbArray = nodes('pic');
  btnArray = nodes('btn');
  /** Dark and lit. */
  bulbSpriteFrame: [Look, Look] = ['own/bulb-off', 'light-bulb'];
  /** Up and pressed. */
  btnSpriteFrame: [Look, Look] = [knob(RED, false), knob(RED, true)];
  abstract lightArr: number[];
  protected override readonly needsFlag: boolean = false;

  protected light(i: number, on: boolean): void {
    this.lightArr[i] = Number(on);
    relook(this.bulbArray[i], this.bulbSpriteFrame[on ? 1 : 0]);
  }
  protected push(i: number, down: boolean): void {
    relook(this.btnArray[i], this.btnSpriteFrame[down ? 1 : 0]);
  }

  protected override right(): void {
    for (const i of this.bulbArray.keys()) this.light(i, true);
    this.playRightAction();
  }
}
