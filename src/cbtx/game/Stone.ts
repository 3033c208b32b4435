import { call, fadeOut, scaleTo, sequence, spawn } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import { toSegment } from '../../engine/colliders.ts';
import type { Point } from '../../engine/geometry.ts';
import { BaseComponent } from './BaseComponent.ts';
import type { Box } from './Box.ts';
import { actorType, pType } from './define/GameDefine.ts';
import { Obstacle } from './Obstacle.ts';
import { Slot } from './Slot.ts';

export const RADIUS = 26;
/** Half of a pin's body. */
const PIN = 8;
const GRAVITY = 1500;
/** Falls that end faster are heard. */
const LOUD = 200;
/** How far heads reach over the middle of a room, and how thick whoever was under a stone is. */
const HEADS = 40;
const FLAT = 48;

/** Where a stone lies that it holds. */
const topOf = ({ node }: Slot) => node.y + PIN + RADIUS;

/** Lies in an upright pipe, and falls straight down once nothing holds it. */
export class Stone extends BaseComponent {
  dust = node('dust');
  /** Where it ends when nothing holds it on its way, and the room in which that is. */
  bottom = 0;
  room: Box | null = null;
  private speed = 0;

  private isOver({ node: { x, y } }: BaseComponent): boolean {
    return Math.abs(x - this.node.x) < 3 && y < this.node.y;
  }

  private get stonesBelow(): Stone[] {
    return this.game?.flow?.stones.filter((stone) => this.isOver(stone)) ?? [];
  }

  private get closedBelow(): Slot[] {
    const { levelGame } = this.game ?? {};
    return levelGame?.parts(levelGame.slots, Slot).filter((slot) => slot.isOpen && this.isOver(slot)) ?? [];
  }

  /** How low it can lie with these below it. */
  private lowest(closed: Slot[], stones: Stone[]): number {
    return Math.max(this.bottom, ...closed.map(topOf), ...stones.map(({ node }) => node.y + 2 * RADIUS));
  }

  private get ground(): number {
    return this.lowest(this.closedBelow, this.stonesBelow);
  }

  get falls(): boolean {
    return this.node.y > this.ground;
  }

  /** No pin can let it go on as long as these lie where they do. */
  isStuckOn(lasting: Slot[]): boolean {
    const stones = this.stonesBelow.filter((stone) => stone.isStuckOn(lasting));
    const closed = this.closedBelow.filter((slot) => lasting.includes(slot));
    return this.node.y <= this.lowest(closed, stones);
  }

  /** Can still fall on whoever is in there. */
  hangsOver({ node: at }: Box): boolean {
    return this.room?.node === at && this.node.y > at.y + at.height / 2;
  }

  /** Shuts this way through the pipes as long as it lies here. */
  shuts(from: Point, to: Point): boolean {
    const isOnFloor = this.room && !this.hangsOver(this.room);
    return !this.falls && !isOnFloor && toSegment(this.node, from, to) < RADIUS;
  }

  override update(dt: number): void {
    const { node, ground, room } = this;
    if (node.y <= ground) return;
    this.speed += GRAVITY * dt;
    node.y = Math.max(node.y - this.speed * dt, ground);
    if (room && node.y - RADIUS < room.node.y + HEADS) this.squash(room);
    if (node.y > ground) return;
    if (this.speed <= LOUD || !this.crash()) this.speed = 0;
  }

  /** Tells whether it breaks what it has fallen on. */
  private crash(): boolean {
    this.thud();
    const under = this.closedBelow.filter((slot) => this.node.y <= topOf(slot));
    return under.some((slot) => slot instanceof Obstacle && slot.strike());
  }

  private squash(room: Box): void {
    if (room.actor === actorType.no || room.isActive || this.game?.flow?.over) return;
    if (room.Actor) room.Actor.node.x = this.node.x - room.node.x;
    this.bottom += FLAT;
    room.hit(pType.无);
  }

  private thud(): void {
    const { dust, game } = this;
    game?.soundMgr.playThud();
    dust.stopAllActions();
    Object.assign(dust, { active: true, scale: 0.4, opacity: 255 });
    dust.run(
      sequence(
        scaleTo(0.2, 1),
        spawn(scaleTo(0.4, 1.3), fadeOut(0.4)),
        call(() => {
          dust.active = false;
        }),
      ),
    );
  }
}
