import { node, part } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import { LiquidLayer } from '../../engine/liquids.ts';
import type { Node } from '../../engine/node.ts';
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
  /** Fire, ice, poison. */
  mask = [part(LiquidLayer, 'fireMask'), part(LiquidLayer, 'iceMask'), part(LiquidLayer, 'poiMask')];
  /** The sources. */
  startPoints: PathPoint[] = [];

  override onLoad(): void {
    this.startPoints = this.parts(this.points, PathPoint).filter(({ isMove }) => isMove);
  }

  parts<T extends Component>(of: Node, type: new () => T): T[] {
    return of.children.flatMap((child) => child.getAll(type));
  }
}
