import { node, part } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import { LiquidLayer } from '../../engine/liquids.ts';
import type { Node } from '../../engine/node.ts';
import { pType } from './define/GameDefine.ts';
import { PathPoint } from './PathPoint.ts';

/** The root of a level. What is scheduled on it ends with the level. */
export class BaseLevel extends Component {
  rock = node('fill');
  cover = node('cover');
  points = node('Points_Cus');
  needles = node('Needles_Cus');
  /** What is said and what floats by, behind everything that can be touched. */
  bubbles = node('Bubbles_Cus');
  boxContent = node('Box_Cus');
  /** Where the pieces stand that form between fire and ice. */
  blocks = node('Blocks_Cus');
  /** Fire, ice, poison: each is drawn over the one before. */
  mask = [part(LiquidLayer, 'fireMask'), part(LiquidLayer, 'iceMask'), part(LiquidLayer, 'poiMask')];
  /** The sources. */
  startPoints: PathPoint[] = [];

  override onLoad(): void {
    this.startPoints = this.parts(this.points, PathPoint).filter(({ isMove }) => isMove);
  }

  /** Paints a liquid over whatever was there; a place is the middle of what is painted. */
  addRect({ x, y }: Point, width: number, height: number, kind = pType.火): void {
    this.mask[kind - 1]?.paint(x, y, width + 2, height + 2);
    for (const above of this.mask.slice(kind)) if (above.stamps.length) above.wipe(x, y, width + 2, height + 2);
  }

  parts<T extends Component>(of: Node, type: new () => T): T[] {
    return of.children.flatMap((child) => child.getAll(type));
  }
}
