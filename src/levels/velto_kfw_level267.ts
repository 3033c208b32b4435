import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { TouchLevel } from './forms/touch.ts';

/** The water needs two of ten valves. */
export class velto_kfw_level267 extends TouchLevel {
  image = node();
  okBtn = node();
  water = node();
  onState: Look = '';
  offState: Look = '';
  private readonly passWord = ['2', '9'];
  /** Open valves, by name. */
  private readonly opened = new Set<string>();

  override onLoad(): void {
    for (const valve of this.image.children) {
      valve.on('touch-end', () => {
        if (!this.only1) return;
        const on = !this.opened.delete(valve.name);
        if (on) this.opened.add(valve.name);
        this.playBtnSound();
        this.turn(valve, on);
      });
    }
    this.okBtn.on('touch-end', () => {
      if (!this.only1) return;
      if (this.opened.size === 2 && this.passWord.every((name) => this.opened.has(name))) {
        this.water.active = true;
        this.playRightAction();
        return;
      }
      this.onBtn(this.node);
      this.only1 = false;
      this.after(1, () => this.reset());
    });
  }

  private turn(valve: Node, on: boolean): void {
    const picture = valve.get(Sprite);
    if (picture) picture.look = on ? this.onState : this.offState;
  }

  reset(): void {
    for (const valve of this.image.children) this.turn(valve, false);
    this.opened.clear();
    this.only1 = true;
  }
}
