import { distance } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';

const BOTTOM = -410;
const TOP = 350;
const LEFT = -340;
const RIGHT = 350;

/**
 * Pieces that stay where they are dropped. One that has got past an edge is put back, and that move is lost.
 * All share one finger: what stops it stops every drag.
 */
export class Clamped {
  isMoving = false;

  constructor(items: Node[], live: () => boolean, tapped: (event: TouchEvent) => void) {
    for (const item of items) {
      let from = item.position;
      item.on('touch-start', () => {
        this.isMoving = true;
        from = item.position;
      });
      item.on('touch-move', (event: TouchEvent) => {
        if (!live() || !this.isMoving || putBack(item)) return;
        item.position = { x: item.x + event.delta.x, y: item.y + event.delta.y };
        event.stopPropagation();
      });
      item.on('touch-end', (event: TouchEvent) => {
        this.isMoving = false;
        if (distance(item, from) < 10) tapped(event);
      });
      item.on('touch-cancel', () => {
        this.isMoving = false;
      });
    }
  }
}

function putBack(item: Node): boolean {
  const half = item.width / 2;
  if (item.y < BOTTOM) item.y = BOTTOM + 10;
  else if (item.y > TOP - half) item.y = TOP - half;
  else if (item.x < LEFT + half) item.x = LEFT + half;
  else if (item.x > RIGHT - half) item.x = RIGHT - half;
  else return false;
  return true;
}
