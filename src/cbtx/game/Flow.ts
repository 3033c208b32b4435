import type { Collider } from '../../engine/colliders.ts';
import type { Point } from '../../engine/geometry.ts';
import type { BaseLevel } from './BaseLevel.ts';
import { Box } from './Box.ts';
import { actorType, pType } from './define/GameDefine.ts';
import { PathPoint } from './PathPoint.ts';
import { Slot } from './Slot.ts';
import type { UIView } from './UIView.ts';

/** Half the width of a flow. */
const R = 15;
/** Seconds after which standing still means that the level is stuck. */
const STUCK = 1;

/** What runs through the pipes of a level, what it meets there, and the trail that it leaves. */
export class Flow {
  readonly movePointList: PathPoint[];
  /** The level can no longer be won. */
  isKaGuan = false;
  private readonly pathList = new Set<string>();
  private kaguanTimer = 0;
  private over = false;

  constructor(
    private readonly level: BaseLevel,
    private readonly uiView: UIView,
  ) {
    PathPoint.paths.clear();
    this.movePointList = [...level.startPoints];
    for (const point of this.movePointList) this.follow(point);
  }

  /** Paints a liquid; a place is the middle of what is painted. */
  addRect({ x, y }: Point, width: number, height: number, kind = pType.火): void {
    this.level.mask[kind - 1]?.paint(x, y, width + 2, height + 2);
  }

  private follow(point: PathPoint): void {
    point.colliderEnterCallBack = (other, own) => this.onPointColliderEnter(other, own);
    point.colliderStayCallBack = (other, own) => this.onPointColliderStay(other, own);
    point.onNewPoint = (copy) => {
      this.movePointList.push(copy);
      this.follow(copy);
    };
  }

  stop(): void {
    this.over = true;
    for (const point of this.movePointList) point.setIsMove(false);
  }

  /** Something that would kill whoever is in that box still runs. */
  endangers(box: Box): boolean {
    return this.movePointList.some(({ isMove, stands, pType: kind }) => isMove && !stands && box.diesOf(kind));
  }

  update(dt: number): void {
    if (this.over) this.stop();
    for (const { node, isBlock, pType: kind } of this.movePointList) {
      const cell = `${Math.floor(node.x)}-${Math.floor(node.y)}`;
      if (isBlock || this.pathList.has(cell)) continue;
      this.pathList.add(cell);
      this.addRect(node, 2 * R, 2 * R, kind);
    }
    // One that waits behind a pin can still be let go.
    if (this.over || this.isKaGuan || !this.movePointList.every(({ stands }) => stands)) return;
    this.kaguanTimer += dt;
    if (this.kaguanTimer <= STUCK) return;
    this.isKaGuan = true;
    this.uiView.showKaGuanAction();
  }

  private onPointColliderEnter(other: Collider, own: Collider): void {
    const me = own.node.get(PathPoint);
    if (!me?.isMove) return;
    const point = other.node.get(PathPoint);
    if (point) this.meet(me, point);
    const box = other.node.get(Box);
    if (!box) return;
    box.activeBox(me.pType);
    if (box.actor !== actorType.no && me.curTarget) me.node.position = me.curTarget.node.position;
  }

  /** Nothing gets into a pipe that is full of something else; fire and ice turn to rock there. */
  private meet(me: PathPoint, other: PathPoint): void {
    if (other.pType === pType.无) other.pType = me.pType;
    if (other.pType === me.pType || me.isBlock) return;
    me.isBlock = true;
    if (other.isMove) other.isBlock = true;
    const [fire, ice] = me.pType === pType.火 ? [me, other] : [other, me];
    if (fire.pType === pType.火 && ice.pType === pType.冰) this.uiView.createBlock(fire.node, ice.node);
  }

  private onPointColliderStay(other: Collider, own: Collider): void {
    const slot = other.node.get(Slot);
    if (slot) own.node.get(PathPoint)?.setIsMove(!slot.isOpen);
  }
}
