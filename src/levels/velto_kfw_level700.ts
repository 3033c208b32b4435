import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The tiles never matter: the picture itself goes onto the board. */
export class velto_kfw_level700 extends DropLevel {
  protected override readonly movers = 1;
  protected override readonly targets = 1;

  protected override released({ i, hits, start, end }: Release): void {
    if (i === 0 && hits.length) this.autoSolve();
    else if (i > 0 && i < this.last) this.swipe(i - 1, end.x - start.x, end.y - start.y);
    this.clickMusic();
  }

  /** Changes places with the neighbour on that side. */
  private swipe(tile: number, x: number, y: number): void {
    const column = tile % 3;
    if (x < -60) this.swap(tile, column > 0 ? tile - 1 : tile);
    else if (x > 60) this.swap(tile, column < 2 ? tile + 1 : tile);
    else if (y > 60) this.swap(tile, tile - 3);
    else if (y < -60) this.swap(tile, tile + 3);
  }

  private swap(a: number, b: number): void {
    if (b < 0 || b > 8) return;
    const [one, other] = [a, b].map((tile) => this.bagArray[tile + 1].get(Sprite) as Sprite);
    [one.look, other.look] = [other.look, one.look];
  }

  protected override right(): void {
    const [picture, ...tiles] = this.bagArray;
    const { x, y, width } = tiles[tiles.length - 1];
    for (const tile of tiles.slice(0, -1)) tile.active = false;
    picture.run(
      sequence(
        spawn(moveTo(0.1, x, y), scaleTo(0.1, (width * 0.9) / picture.width)),
        call(() => this.tickBy({ x, y })),
      ),
    );
  }
}
