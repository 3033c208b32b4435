import { fadeOut, spawn, tintTo } from '../../engine/actions.ts';
import { Component } from '../../engine/component.ts';
import type { Point } from '../../engine/geometry.ts';
import type { LiquidLayer } from '../../engine/liquids.ts';
import type { Node } from '../../engine/node.ts';
import { Basin } from './Basin.ts';
import { pType } from './define/GameDefine.ts';
import { isIn } from './places.ts';

/** Half its width; how high its rim and its top are over the middle of the room. */
const REACH = 72;
const RIM = 44;
const TOP = 78;
const PUDDLE = 24;
/** How thick the water on it is. */
const FILM = 18;

/** Held by whoever is in a room: water from above runs off it. */
export class Umbrella extends Component {
  /** Water runs off it now. */
  isWet = false;

  private get room(): Node {
    return this.node.parent as Node;
  }

  keepsOff(kind: pType, from: Point, to: Point): boolean {
    return kind === pType.冰 && to.y < from.y && isIn(this.room, to) && !isIn(this.room, from);
  }

  /** The water falls down at both sides of it, into a puddle. */
  shed(water: LiquidLayer): Basin {
    const { x, y, height } = this.room;
    this.isWet = true;
    for (let at = -REACH; at <= REACH; at += 6) {
      water.paint(x + at, y + RIM + (TOP - RIM) * Math.sqrt(1 - (at / REACH) ** 2), FILM, FILM);
    }
    const floor = 10 - height / 2;
    for (const side of [-REACH, REACH]) water.paint(x + side, y + (RIM + floor) / 2, FILM, RIM - floor + 2);
    return new Basin(water, this.room, false, PUDDLE);
  }

  /** With whoever has held it. */
  perish(): void {
    this.node.run(spawn(tintTo(0.3, 0x453a3a), fadeOut(0.6)));
  }
}
