import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Box } from './Box.ts';
import { Dynamite } from './Dynamite.ts';
import { pType } from './define/GameDefine.ts';
import type { Flow } from './Flow.ts';
import { Ice } from './Ice.ts';
import type { PathPoint } from './PathPoint.ts';
import type { Plank } from './Plank.ts';
import { isBeside, isBetween, isIn, runsOff } from './places.ts';

/** What could still happen in a level if all pins were gone. */
export class Outlook {
  private readonly heads: PathPoint[];
  private readonly hasGas: boolean;
  /** Rooms that could still blow up. */
  private readonly explosive: Box[];
  /** Planks that nothing can burn any more, and panes that nothing can break. */
  private readonly planks: Set<Plank>;
  private readonly panes: Node[];

  constructor(private readonly flow: Flow) {
    this.heads = flow.movePointList.filter(({ stands }) => !stands);
    this.hasGas = this.heads.some(({ pType: kind }) => kind === pType.毒);
    this.explosive = flow.boxes.filter(
      (room) => room.awaitsSpark || (this.hasGas && !room.isActive && room.couldDieOf(pType.毒)),
    );
    this.planks = new Set(flow.planks.filter(({ isOpen }) => isOpen));
    for (const head of this.heads) if (head.pType === pType.火) this.burnOnTheWay(head);
    for (const plank of this.planks) if (this.canBurn(plank)) this.planks.delete(plank);
    this.panes = flow.panes.filter(({ isOpen, node }) => isOpen && !this.canBreak(node)).map(({ node }) => node);
  }

  private burnOnTheWay(lava: PathPoint): void {
    lava.ahead((from, to) => {
      if (this.isCorked(from, to)) return true;
      for (const plank of this.planks) if (isBetween(plank.node, from, to)) this.planks.delete(plank);
      return false;
    });
  }

  private canBurn(plank: Plank): boolean {
    const { node, burns } = plank;
    const isWarmed = (room: Box) => room.canBeLit && isBeside(node, room.node);
    return (
      this.explosive.some((room) => isBeside(node, room.node)) ||
      (plank instanceof Ice && (burns || this.flow.boxes.some(isWarmed)))
    );
  }

  private canBreak(pane: Node): boolean {
    const { stones } = this.flow;
    return (
      this.hasGas ||
      stones.some((one) => !one.isStuckOn(this.planks) && one.node.x === pane.x && one.node.y > pane.y) ||
      this.explosive.some(({ node }) => isBeside(pane, node)) ||
      this.hasMineBeside(pane)
    );
  }

  /** Dynamite that can still burn. */
  private hasMineBeside(at: Node): boolean {
    const mines = this.flow.planks.filter((one) => one instanceof Dynamite && one.isOpen && isBeside(one.node, at));
    return mines.some((one) => this.hasGas || !this.planks.has(one));
  }

  private isCorked(from: Point, to: Point): boolean {
    return this.flow.stones.some((stone) => stone.isStuckOn(this.planks) && this.flow.isCorkedBy(stone, from, to));
  }

  private isShut(from: Point, to: Point): boolean {
    const things = [...[...this.planks].map(({ node }) => node), ...this.panes];
    return this.isCorked(from, to) || things.some((node) => isBetween(node, from, to));
  }

  /** Something could still get at whoever is in that room. */
  threatens(box: Box): boolean {
    const fallsOn = ({ x, y }: Node) => !this.isShut({ x, y }, { x, y: box.node.y });
    return (
      box.awaitsSpark ||
      this.hasMineBeside(box.node) ||
      this.flow.stones.some((stone) => stone.hangsOver(box) && fallsOn(stone.node)) ||
      this.heads.some((head) => box.couldDieOf(head.pType) && this.runsTo(head, box))
    );
  }

  /** What can still run to that room. */
  comingTo(box: Box): pType {
    return this.heads.find((head) => this.runsTo(head, box))?.pType ?? pType.无;
  }

  private runsTo(head: PathPoint, box: Box): boolean {
    const swollen = this.flow.swellings.filter((one) => one.stops(head.pType));
    const isClosed = (from: Point, to: Point) =>
      this.isShut(from, to) ||
      runsOff(box, head.pType, from, to) ||
      swollen.some(({ node }) => isBetween(node, from, to));
    return head.ahead(isClosed).some(({ node }) => isIn(box, node));
  }
}
