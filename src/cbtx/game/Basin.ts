import type { Node } from '../../engine/node.ts';
import type { BaseLevel } from './BaseLevel.ts';
import { pType } from './define/GameDefine.ts';

const WALLS = 16;

/** What stands in a jar or a room: a liquid on its floor, gas under its ceiling. */
export class Basin {
  private level = 0;

  constructor(
    private readonly levelGame: BaseLevel,
    private readonly box: Node,
    readonly kind: pType,
    /** Lava fills the room: what comes after it takes all of its place. */
    private readonly quenches = false,
  ) {}

  private get rises(): boolean {
    return this.kind === pType.毒;
  }
  get depth(): number {
    return this.box.height - WALLS;
  }

  /** Fills or drains it until that much stands in it. */
  set(level: number): void {
    const { levelGame, box, kind, rises, level: before } = this;
    const strip = Math.abs(level - before);
    if (strip < 1) return;
    const above = (level + before - this.depth) / 2;
    const side = rises ? -1 : 1;
    const y = box.y + side * above;
    if (level > before) levelGame.addRect({ x: box.x, y }, box.width - WALLS - 2, strip, kind);
    // What has dried leaves no rim behind.
    else levelGame.mask[kind - 1].wipe(box.x, y + side * 3, box.width, strip + 6);
    this.level = level;
  }

  /** A little more: gas fills a room, a liquid rises to its middle, where the pipes at its sides begin. */
  rise(): void {
    this.set(Math.min(this.level + 4, this.rises || this.quenches ? this.depth : this.depth / 2 + 16));
  }
}
