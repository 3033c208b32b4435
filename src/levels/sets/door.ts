// A sleeper whom only the noise of the door wakes.

import { call, jumpBy, sequence } from '../../engine/actions.ts';
import { maybe, node, part } from '../../engine/bindings.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { DropLevel, type Release } from '../forms/drop.ts';

const AWAKE: Look = {
  draw: 'layers',
  layers: [
    { look: 'boy', size: [125, 125], at: [-78, 44] },
    { look: 'bed', size: [330, 330] },
  ],
};

export abstract class DoorLevel extends DropLevel {
  protected override readonly slides = true;
  women = node('woman');
  bed = maybe('bed');
  doorSprite = part(Sprite, 'door');
  doorSpriteFrame: Look = 'own/door-open';
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;

  override setUpTouch(item: Node, i: number): void {
    if (item.name !== 'sleeper') super.setUpTouch(item, i);
  }

  protected override released(release: Release): void {
    const { item, i, tap, path, hits, start, end } = release;
    if (item.name === 'handle' && this.opens(tap, start.y - end.y)) {
      this.openDoor();
      return;
    }
    if (tap || hits.length) this.refuse(item);
    this.sendHome(i, hits.length ? path : 0);
    this.clickMusic();
  }

  /** What the finger on the handle did opens the door. */
  protected abstract opens(tap: boolean, down: number): boolean;

  protected openDoor(): void {
    this.clickMusic();
    this.women.active = true;
    this.relook(this.bed, AWAKE);
    this.doorSprite.look = this.doorSpriteFrame;
    this.thing('handle').active = false;
    const startled = this.thing('sleeper').child(0);
    if (startled) startled.active = true;
    this.isFinsh = true;
    for (const wait of [0.2, 0.4]) this.after(wait, () => this.clickMusic());
    this.women.run(
      sequence(
        jumpBy(0.5, 0, 0, 20, 2),
        call(() => this.solve()),
      ),
    );
  }
}
