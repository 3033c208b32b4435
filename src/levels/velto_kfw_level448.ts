import { node } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import type { Point } from '../engine/geometry.ts';
import { YELLOW } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

const CORNERS: Point[] = [
  { x: -55, y: 55 },
  { x: 55, y: 55 },
  { x: 55, y: -55 },
  { x: -55, y: -55 },
];

export class velto_kfw_level448 extends AutoLevel {
  layoutBox = node('layout');
  numNode = node('num');
  numSpriteFrame: Look[] = ['姐', '二', '三', '妹'].map((sister) => ({
    draw: 'layers',
    layers: [
      { look: { draw: 'circle', fill: YELLOW, line: 4 }, size: [52, 52] },
      { look: { draw: 'text', lines: [sister], size: 30 }, size: [52, 52] },
    ],
  }));
  countNum = 0;
  /** Product of the ages chosen. */
  allNum = 1;
  /** Four are chosen. */
  isRuning = false;
  protected override readonly tickAt = { x: 25, y: -370 };
  protected override readonly crossAt = { x: 0, y: -130 };

  createNum({ target }: { target: Node }, data: string): void {
    if (this.isRuning) return;
    this.clickMusic();
    this.allNum *= Number(data);
    const mark = (target.child('marks') as Node).addChild(clone(this.numNode));
    this.relook(mark, this.numSpriteFrame[this.countNum]);
    mark.position = CORNERS[this.countNum];
    mark.active = true;
    if (++this.countNum < CORNERS.length) return;
    this.isRuning = true;
    this.isFinsh = this.allNum === 16;
    this.onBtn({}, 2);
  }

  override init(): void {
    for (const card of this.layoutBox.children) card.child('marks')?.destroyAllChildren();
    this.countNum = 0;
    this.allNum = 1;
    this.isRuning = false;
  }
}
