import type { Shape } from 'planck';
import { bar, Solid } from '../../engine/bodies.ts';
import type { Point } from '../../engine/geometry.ts';

/** A wall along a line of points, with nothing inside. */
export class CustomPolygonCollider extends Solid {
  lineWidth = 5;
  points: Point[] = [];

  protected corners(): Point[] {
    return this.points;
  }
  override shapes(outline: Point[]): Shape[] {
    return outline.slice(1).map((to, i) => bar(outline[i], to, this.lineWidth));
  }
}
