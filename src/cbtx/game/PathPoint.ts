import { CircleCollider, type Collider, type Meeting } from '../../engine/colliders.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { BaseComponent } from './BaseComponent.ts';
import { pType } from './define/GameDefine.ts';

/** Seconds of flow in one step of the game. */
const FLOW = 0.016;
const SPEED_UP = 9;
const NEAR = 10;

type Contact = (other: Collider, own: Collider) => void;

/** A point of the pipes. One that moves is the head of a liquid and runs from point to point. */
export class PathPoint extends BaseComponent implements Meeting {
  /** Every branch that has been sent a copy in this level. */
  static readonly paths = new Set<string>();

  /** The points after this one: first the main way, then the branches. */
  next: PathPoint[] = [];
  /** The points after this one for what flows backward. */
  prev: PathPoint[] = [];
  pType = pType.火;
  isMove = false;
  /** The head flows backward. */
  isPrev = false;

  curTarget: PathPoint | null = null;
  /** Where it has come from: nothing turns round. */
  lasTarget: PathPoint | null = null;
  dir: Point = { x: 0, y: 0 };
  speed = 0;
  speedMax = 250;
  /** Has met another liquid and never moves again. */
  isBlock = false;
  /** Copies have been sent from here. */
  isCreate = false;
  targetList = new Set<PathPoint>();
  colliderEnterCallBack: Contact = () => {};
  colliderStayCallBack: Contact = () => {};
  onNewPoint: (copy: PathPoint) => void = () => {};
  onMoved = () => {};

  override onLoad(): void {
    this.updateDir();
  }
  onMeet(other: Collider, own: Collider): void {
    this.colliderEnterCallBack(other, own);
  }
  onStay(other: Collider, own: Collider): void {
    this.colliderStayCallBack(other, own);
  }

  setIsMove(flag: boolean): void {
    this.isMove = flag;
  }

  updateDir(): void {
    this.curTarget ??= this.beyond(this);
    const { node, curTarget } = this;
    if (!curTarget) return;
    this.targetList.add(curTarget);
    const way = from(node, curTarget.node);
    const length = Math.hypot(way.x, way.y) || 1;
    this.dir = { x: way.x / length, y: way.y / length };
  }

  override update(): void {
    this.speed = Math.min(this.speed + SPEED_UP, this.speedMax);
    if (this.curTarget) this.moveToTarget(this.curTarget);
  }

  moveToTarget(target: PathPoint): void {
    if (!this.isMove || this.isBlock) return;
    const { node, dir, speed } = this;
    node.x += dir.x * speed * FLOW;
    node.y += dir.y * speed * FLOW;
    this.onMoved();
    if (distance(node.position, target.node.position) < NEAR) this.arrive(target);
  }

  private arrive(at: PathPoint): void {
    this.node.position = at.node.position;
    at.pType = this.pType;
    const branches = at.next.filter((one) => one !== this.lasTarget);
    this.curTarget = this.beyond(at);
    this.lasTarget = at;
    if (!this.curTarget) return;
    this.updateDir();
    this.createPathPointByTargetArr(branches, at);
  }

  private beyond(point: PathPoint): PathPoint | null {
    return (this.isPrev ? point.prev : point.next).find((one) => one !== this.lasTarget) ?? null;
  }

  /** Sends a copy of itself down every further way. What comes later finds them all taken. */
  private createPathPointByTargetArr(points: PathPoint[], at: PathPoint): void {
    const { curTarget, targetList, pType } = this;
    if (!curTarget || at.isCreate) return;
    const leg = from(at.node, curTarget.node);
    for (const point of points) {
      const key = `${point.node.id}${leg.x} + ${leg.y}`;
      const known = PathPoint.paths.has(key) || targetList.has(point);
      if (point === curTarget || (known && point.pType === pType)) continue;
      PathPoint.paths.add(key);
      targetList.add(point);
      at.isCreate = true;
      this.onNewPoint(this.copyTo(point));
    }
  }

  private copyTo(target: PathPoint): PathPoint {
    const { node, next, prev, pType, speed, lasTarget } = this;
    const twin = new Node(`${node.name}copy`);
    twin.position = node.position;
    twin.addComponent(CircleCollider).size = node.get(CircleCollider)?.size ?? 0;
    const copy = twin.addComponent(PathPoint);
    Object.assign(copy, { next, prev, pType, speed, lasTarget, isMove: true, curTarget: target });
    node.parent?.addChild(twin);
    return copy;
  }
}

const from = (a: Node, b: Node): Point => ({ x: b.x - a.x, y: b.y - a.y });
