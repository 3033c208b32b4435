// One thing follows the finger; what it means is the level's own affair.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import { node, nodes } from '../../engine/bindings.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { DESIGN, screen } from '../../engine/screen.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { AutoLevel } from './auto.ts';
import { onLift, swellWith } from './gestures.ts';

export interface CarryRules {
  /** Where a finger's step takes the item. */
  step?: (item: Node, by: Point) => Point;
  /** A finger that goes no further than that taps, and moves nothing. */
  slack?: number;
  /** After each step, with the finger's place in the world: true lets go at once, as if it had been lifted. */
  moved?: (finger: Point) => boolean | undefined;
  lifted?: (tap: boolean) => void;
}

export const freely = ({ x, y }: Node, by: Point): Point => ({ x: x + by.x, y: y + by.y });

/** May leave at the sides, but keeps away from the host's bars above and below. */
export function overSides(item: Node, by: Point): Point {
  const { x, y } = freely(item, by);
  const unit = screen.height / DESIGN.height;
  return { x, y: y >= -400 * unit && y <= 350 * unit ? y : item.y };
}

/** The same, with the middle on the screen. */
export function onScreen(item: Node, by: Point): Point {
  const { x, y } = freely(item, by);
  return Math.abs(x) > screen.width / 2 || Math.abs(y) > screen.height / 2 ? item.position : overSides(item, by);
}

const between = (to: number, low: number, high: number, from: number): boolean =>
  to >= Math.min(low, from) && to <= Math.max(high, from);

/** A step out of the area is refused whole; what starts outside may come in. `whole`: no side of it leaves the screen. */
export const within =
  (bottom = -400, top = 350, whole = false) =>
  (item: Node, by: Point): Point => {
    const to = freely(item, by);
    const unit = screen.height / DESIGN.height;
    const side = screen.width / 2 - (whole ? item.width / 2 : 0);
    return between(to.x, -side, side, item.x) && between(to.y, bottom * unit, top * unit, item.y) ? to : item.position;
  };

/** One item that follows the finger; the level judges its place on the way. One lifted finger ends every drag. */
export function carry(level: AutoLevel, item: Node, { step = freely, slack = 1, moved, lifted }: CarryRules): void {
  let path = 0;
  let held = false;
  const lift = () => {
    if (!held) return;
    held = false;
    level.isMoving = false;
    const tap = path < slack;
    path = 0;
    lifted?.(tap);
  };
  item.on('touch-start', () => {
    if (level.isEnd) return;
    held = true;
    level.isMoving = true;
    path = 0;
  });
  item.on('touch-move', ({ delta, location }: TouchEvent) => {
    if (!level.isMoving) return;
    path += Math.hypot(delta.x, delta.y);
    if (path <= slack) return;
    item.position = step(item, delta);
    if (moved?.(location)) lift();
  });
  onLift(item, lift);
}

/** Whether two items' own rectangles meet, the second one grown by a factor. */
export const meets = (a: Node, b: Node, grown = 1): boolean =>
  Math.abs(a.x - b.x) < (a.width + b.width * grown) / 2 && Math.abs(a.y - b.y) < (a.height + b.height * grown) / 2;

/** Begs to be dragged and is never the answer: let go, it gets a cross and slides back. */
export function lure(level: AutoLevel, item: Node, step: (item: Node, by: Point) => Point): void {
  const { x, y } = item.position;
  swellWith(item, [item], () => !level.isEnd);
  carry(level, item, {
    step,
    lifted: (tap) => {
      if (level.isEnd) return;
      level.onBtn({ target: item }, 1);
      level.after(tap ? 0 : 0.5, () => item.run(moveTo(0.2, x, y)));
    },
  });
}

/** One thing answers the moment it meets its place; let go before, it jumps home. */
export abstract class MeetLevel extends AutoLevel {
  sunNode = node('piece');
  mountainNode = node('place');
  protected override readonly pause: number = 1.5;
  protected readonly step: NonNullable<CarryRules['step']> = within(-450, 450);

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.sunNode);
  }

  setUpTouch(item: Node): void {
    const home = item.position;
    carry(this, item, {
      step: this.step,
      moved: () => {
        if (item !== this.sunNode || !meets(item, this.mountainNode)) return false;
        this.autoSolve();
        return true;
      },
      lifted: (tap) => {
        if (!this.isEnd) this.missed(item, home, tap);
      },
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.sunNode }, 2);
  }

  protected missed(item: Node, home: Point, _tap: boolean): void {
    item.position = home;
  }
}

/** One thing is led over all targets, each counted once; the last one solves while the finger is still down. */
export abstract class CoverLevel extends AutoLevel {
  sunNode = node('piece');
  mountainNode = nodes('target');
  /** Where the targets were at first: they count there, wherever they go. */
  mountainPos: { pos: Point; width: number; height: number; isIn: boolean }[] = [];

  protected lifted(tap: boolean): void {
    if (tap) this.onBtn({ target: this.sunNode }, 2);
  }
  protected step(item: Node, by: Point): Point {
    return within()(item, by);
  }

  override onLoad(): void {
    super.onLoad();
    this.mountainPos = this.mountainNode.map(({ position: pos, width, height }) => ({
      pos,
      width,
      height,
      isIn: false,
    }));
    carry(this, this.sunNode, {
      step: (item, by) => this.step(item, by),
      moved: () => this.reach(),
      lifted: (tap) => {
        if (!this.isEnd) this.lifted(tap);
      },
    });
  }

  protected reach(): boolean {
    const { x, y, width, height } = this.sunNode;
    const reached = this.mountainPos.find(
      ({ pos, isIn, ...size }) =>
        !isIn && Math.abs(x - pos.x) < width / 3 + size.width / 2 && Math.abs(y - pos.y) < height / 3 + size.height / 2,
    );
    if (!reached) return false;
    reached.isIn = true;
    return this.covered(this.mountainPos.indexOf(reached));
  }

  /** One more target is reached. True lets go of what was led there. */
  protected covered(_i: number): boolean {
    if (this.mountainPos.some(({ isIn }) => !isIn)) return false;
    this.autoSolve();
    return true;
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.sunNode }, 2);
  }

  protected override right(): void {
    const { x, y } = this.mountainNode[0];
    this.sunNode.run(
      sequence(
        moveTo(0.2, x, y),
        call(() => this.tickBy({ x, y })),
      ),
    );
  }
}
