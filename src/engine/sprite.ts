import { Component } from './component.ts';
import { drawing } from './drawing.ts';
import { type Look, painted } from './look/textures.ts';

/** The picture of its node: one by name, or a shape drawn in ink. */
export class Sprite extends Component {
  private shows: Look | null = null;

  get look(): Look | null {
    return this.shows;
  }
  set look(look: Look | null) {
    this.shows = look;
    if (this.life.loaded) this.draw();
  }

  override onLoad(): void {
    this.draw();
    if (drawing.on) this.node.on('resize', this.draw, this);
  }

  /** Another look can stand in for its own until it is drawn anew. */
  draw(look = this.shows): void {
    if (!drawing.on) return;
    const { node } = this;
    node.skin.show(look ? painted(look, node.width, node.height) : null);
  }
}
