import type { Collider } from '../../engine/colliders.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { BaseLevel } from './BaseLevel.ts';
import { Basin } from './Basin.ts';
import { Box } from './Box.ts';
import { actorType, pType } from './define/GameDefine.ts';
import { Obstacle } from './Obstacle.ts';
import { Outlook } from './Outlook.ts';
import { dot, PathPoint } from './PathPoint.ts';
import { isBeside, isIn } from './places.ts';
import { whyNever } from './reasons.ts';
import { Slot } from './Slot.ts';
import { RADIUS, Stone } from './Stone.ts';
import type { UIView } from './UIView.ts';

/** Half the width of a flow. */
const R = 15;
/** Seconds after which standing still means that the level is stuck. */
const STUCK = 1;
/** So much has run out of a jar when half of it is gone. */
const HALF = 500;
const STEP = 4;

interface Jar {
  basin: Basin;
  full: number;
  poured: number;
}

/** What runs through the pipes of a level, what it meets there, and the trail that it leaves. */
export class Flow {
  readonly movePointList: PathPoint[];
  readonly boxes: Box[];
  readonly stones: Stone[];
  readonly obstacles: Obstacle[];
  /** The level can no longer be won. */
  isKaGuan = false;
  over = false;
  private readonly pathList = new Set<string>();
  private readonly jars = new Map<Box, Jar>();
  private readonly pools = new Map<string, Basin>();
  private kaguanTimer = 0;
  private readonly plugs: Point[] = [];

  constructor(
    private readonly level: BaseLevel,
    private readonly uiView: UIView,
  ) {
    PathPoint.paths.clear();
    this.boxes = level.parts(level.boxContent, Box);
    this.obstacles = level.parts(level.slots, Obstacle);
    this.stones = level.parts(level.stones, Stone);
    for (const box of this.boxes) if (box.pType) this.fill(box);
    this.movePointList = [...level.startPoints];
    for (const point of this.movePointList) this.follow(point, this.jarAt(point.node));
  }

  private fill(box: Box): void {
    const basin = new Basin(this.level.mask[box.pType - 1], box.node, box.pType === pType.毒);
    const full = basin.depth * (box.boxType ? 0.5 : 0.82);
    basin.set(full);
    this.jars.set(box, { basin, full, poured: 0 });
  }

  private jarAt(at: Point): Jar | undefined {
    return [...this.jars].find(([box]) => isIn(box.node, at))?.[1];
  }

  /** Paints a liquid; a place is the middle of what is painted. */
  addRect({ x, y }: Point, width: number, height: number, kind = pType.火): void {
    this.level.mask[kind - 1]?.paint(x, y, width + 2, height + 2);
  }

  private follow(point: PathPoint, jar?: Jar): void {
    point.colliderEnterCallBack = (other, own) => this.onPointColliderEnter(other, own);
    point.colliderStayCallBack = (other, own) => this.onPointColliderStay(other, own);
    point.onMoved = () => {
      if (jar) jar.poured += STEP;
    };
    point.onNewPoint = (copy) => {
      this.movePointList.push(copy);
      this.follow(copy, jar);
    };
  }

  stop(): void {
    this.over = true;
    for (const point of this.movePointList) point.setIsMove(false);
  }

  get runs(): boolean {
    return this.movePointList.some(({ runs }) => runs) || this.stones.some(({ falls }) => falls);
  }

  /** Something that would kill whoever is in that box still runs or falls, or will once something lets it by. */
  endangers(box: Box): boolean {
    if (this.obstacles.some(({ goes }) => goes)) return true;
    if (this.stones.some((stone) => stone.falls && stone.room === box)) return true;
    return this.movePointList.some(({ runs, pType: kind }) => runs && box.diesOf(kind));
  }

  update(dt: number): void {
    if (this.over) this.stop();
    this.cork();
    for (const { node, isBlock, dir, pType: kind } of this.movePointList) {
      const cell = `${Math.floor(node.x)}-${Math.floor(node.y)}`;
      if (isBlock || this.pathList.has(cell) || (dir.x && this.isAtBridge(node))) continue;
      if (this.boxes.some((box) => box.umbrella?.isWet && isIn(box.node, node))) continue;
      this.pathList.add(cell);
      this.addRect(node, 2 * R, 2 * R, kind);
    }
    for (const { basin, full, poured } of this.jars.values()) basin.set((full * HALF) / (HALF + poured));
    for (const pool of this.pools.values()) pool.rise();
    const isStill = !this.jars.size && !this.obstacles.length && !this.stones.length;
    if (this.over || this.isKaGuan || this.runs || isStill) return;
    const outlook = new Outlook(this);
    const left = this.boxes.filter(
      (box) => box.actor === actorType.monster && !box.isActive && !outlook.threatens(box),
    );
    const safe = left.find(({ isDisguised }) => isDisguised) ?? left[0];
    this.kaguanTimer = safe ? this.kaguanTimer + dt : 0;
    if (!safe || this.kaguanTimer <= STUCK) return;
    this.isKaGuan = true;
    this.uiView.showReason(safe, whyNever(safe, outlook.comingTo(safe)));
    const isPlugged = this.plugs.length || this.movePointList.some(({ isShut }) => isShut);
    this.uiView.showKaGuanAction(isPlugged ? '管子堵死了，重来一次吧' : '怪兽还在，重来一次吧');
  }

  /** What flows waits at a stone as at a closed pin. */
  private cork(): void {
    for (const head of this.movePointList) {
      const { node, curTarget } = head;
      const near = this.stones.filter((stone) => distance(stone.node, node) < RADIUS + R);
      head.isShut = near.some((stone) => curTarget && this.isCorkedBy(stone, node, curTarget.node));
    }
  }

  /** Under a bridge all runs on below a stone. */
  isCorkedBy(stone: Stone, from: Point, to: Point): boolean {
    return stone.shuts(from, to) && !(from.y === to.y && this.isAtBridge(stone.node));
  }

  hasStoneOver(box: Box): boolean {
    return this.stones.some((stone) => stone.hangsOver(box));
  }

  /** What a fire that has been lit does to the things beside its room. */
  warm(room: Node): void {
    for (const one of this.obstacles) if (isBeside(one.node, room)) one.warm();
  }

  /** What an explosion does to the things beside it. */
  blast(at: Node): void {
    for (const one of this.obstacles) if (isBeside(one.node, at)) one.blast();
  }

  private isAtBridge(at: Point): boolean {
    return this.level.bridges.children.some((bridge) => distance(bridge, at) < 2 * R);
  }

  private onPointColliderEnter(other: Collider, own: Collider): void {
    const me = own.node.get(PathPoint);
    if (!me?.isMove) return;
    const point = other.node.get(PathPoint);
    if (point) this.meet(me, point);
    const box = other.node.get(Box);
    if (!box || box.pType) return;
    const { curTarget, lasTarget, pType: kind } = me;
    const { umbrella } = box;
    // What has run off an umbrella goes on from there.
    if (umbrella?.isWet && lasTarget && isIn(box.node, lasTarget.node)) return;
    const roof = curTarget && lasTarget && umbrella?.keepsOff(kind, lasTarget.node, curTarget.node) ? umbrella : null;
    box.activeBox(kind, !!roof);
    if (!curTarget) return;
    const mouth = curTarget.node.position;
    this.stream(me.node, mouth, kind);
    if (!roof) this.flood(box, mouth, kind);
    else if (!roof.isWet) this.pools.set(`${box.node.id} puddle`, roof.shed(this.level.mask[kind - 1]));
    if (box.actor !== actorType.no) me.node.position = mouth;
  }

  private stream(from: Point, to: Point, kind: pType): void {
    const middle = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
    this.addRect(middle, Math.abs(to.x - from.x) + 2 * R, Math.abs(to.y - from.y) + 2 * R, kind);
  }

  /** Falls to the floor of a room, or rises to its ceiling, and gathers there. */
  private flood({ node }: Box, mouth: Point, kind: pType): void {
    const key = `${node.id} ${kind}`;
    if (this.pools.has(key)) return;
    const rises = kind === pType.毒;
    this.pools.set(key, new Basin(this.level.mask[kind - 1], node, rises));
    this.stream(mouth, { x: mouth.x, y: node.y + ((rises ? 1 : -1) * node.height) / 3 }, kind);
  }

  /** Nothing gets into a pipe that is full of something else: what they make of each other closes it. */
  private meet(me: PathPoint, other: PathPoint): void {
    if (other.pType === pType.无) other.pType = me.pType;
    if (other.pType === me.pType || me.isBlock) return;
    if (other.isMove && !dot(me.dir, other.dir) && this.isAtBridge(me.node)) return;
    if (me.escapes(other)) return;
    me.isBlock = true;
    if (other.isMove && !other.escapes(me)) other.isBlock = true;
    // The head of a flow and the place that it has filled are met both.
    if (this.plugs.some((at) => distance(at, me.node) < 2 * R)) return;
    this.plugs.push(me.node.position);
    // Gas goes off at lava; what comes down closes the pipe all the same.
    this.uiView.createBlock(me.node, other.node, me.pType !== pType.冰 && other.pType !== pType.冰);
  }

  private onPointColliderStay(other: Collider, own: Collider): void {
    const slot = other.node.get(Slot);
    const me = own.node.get(PathPoint);
    if (!slot || !me) return;
    if (slot instanceof Obstacle) slot.meet(me.pType);
    me.setIsMove(!slot.isOpen);
  }
}
