import { pType } from './define/GameDefine.ts';
import { Plank } from './Plank.ts';
import { isBeside } from './places.ts';

/** Burns down like a plank, and then blows up with whoever is in a room beside it. */
export class Dynamite extends Plank {
  override explodes = true;

  protected override end(): void {
    super.end();
    const { node, game } = this;
    game?.explode(node);
    for (const box of game?.boxList ?? []) if (isBeside(node, box.node)) box.hit(pType.毒);
  }
}
