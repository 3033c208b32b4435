import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Box } from './Box.ts';
import { pType } from './define/GameDefine.ts';
import type { Flow } from './Flow.ts';
import type { Obstacle } from './Obstacle.ts';
import type { PathPoint } from './PathPoint.ts';
import { isBeside, isBetween, isIn } from './places.ts';
import type { Stone } from './Stone.ts';

/** What could still happen in a level if all pins were gone. */
export class Outlook {
  private readonly heads: PathPoint[];
  /** Rooms that could still blow up. */
  private readonly explosive: Box[];
  /** What lies in the pipes and could still be done away with. */
  private readonly passing = new Set<Obstacle>();

  constructor(private readonly flow: Flow) {
    this.heads = flow.movePointList.filter(({ stands }) => !stands);
    const hasGas = this.heads.some(({ pType: kind }) => kind === pType.毒);
    this.explosive = flow.boxes.filter(
      (room) => room.awaitsSpark || (hasGas && !room.isActive && room.couldDieOf(pType.毒)),
    );
    // What one of them lets by can do away with the next.
    for (let known = -1; known < this.passing.size; ) {
      known = this.passing.size;
      for (const one of flow.obstacles) if (one.canGo(this)) this.passing.add(one);
    }
  }

  // --- what could come to a thing in the pipes

  reaches(kind: pType, thing: Node): boolean {
    return this.heads.some((head) => {
      if (head.pType !== kind) return false;
      let isReached = false;
      head.ahead((from, to) => {
        if (this.isCorked(from, to)) return true;
        isReached ||= isBetween(thing, from, to);
        return this.isBarred(kind, from, to);
      });
      return isReached;
    });
  }

  blasts(thing: Node): boolean {
    return [...this.explosive, ...this.mines].some(({ node }) => isBeside(thing, node));
  }

  warms(thing: Node): boolean {
    return this.flow.boxes.some((room) => room.canBeLit && isBeside(thing, room.node));
  }

  strikes(thing: Node): boolean {
    return this.flow.stones.some((one) => one.node.x === thing.x && one.node.y > thing.y && !this.isStuck(one));
  }

  // --- what could come to a room

  /** Something could still get at whoever is in there. */
  threatens(box: Box): boolean {
    const fallsOn = ({ x, y }: Node) => !this.isShut(pType.无, { x, y }, { x, y: box.node.y });
    return (
      box.awaitsSpark ||
      this.mines.some(({ node }) => isBeside(node, box.node)) ||
      this.flow.stones.some((stone) => stone.hangsOver(box) && fallsOn(stone.node)) ||
      this.heads.some((head) => box.couldDieOf(head.pType) && this.runsTo(head, box))
    );
  }

  comingTo(box: Box): pType {
    return this.heads.find((head) => this.runsTo(head, box))?.pType ?? pType.无;
  }

  private runsTo(head: PathPoint, { node: room, umbrella }: Box): boolean {
    const { pType: kind } = head;
    const isClosed = (from: Point, to: Point) => this.isShut(kind, from, to) || !!umbrella?.keepsOff(kind, from, to);
    return head.ahead(isClosed).some(({ node }) => isIn(room, node));
  }

  private get mines(): Obstacle[] {
    return [...this.passing].filter(({ explodes }) => explodes);
  }

  private isStuck(stone: Stone): boolean {
    return stone.isStuckOn(this.flow.obstacles.filter((one) => !this.passing.has(one)));
  }

  private isCorked(from: Point, to: Point): boolean {
    return this.flow.stones.some((stone) => this.isStuck(stone) && this.flow.isCorkedBy(stone, from, to));
  }

  private isBarred(kind: pType, from: Point, to: Point): boolean {
    return this.flow.obstacles.some(
      (one) => one.stops(kind) && !this.passing.has(one) && isBetween(one.node, from, to),
    );
  }

  private isShut(kind: pType, from: Point, to: Point): boolean {
    return this.isCorked(from, to) || this.isBarred(kind, from, to);
  }
}
