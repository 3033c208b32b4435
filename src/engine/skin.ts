import './environment';
import { Sprite, Texture } from 'pixi.js';

/**
 * The drawn side of a node. Unlike a plain sprite it keeps a size of its own whatever its texture
 * measures, holds children, and tints its own picture only.
 */
export class Skin extends Sprite {
  own = 0xffffff;
  private inherited = 0xffffffff;
  boxWidth = 0;
  boxHeight = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  private readonly quad = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  constructor() {
    super(Texture.EMPTY);
    this.allowChildren = true;
    this.renderPipeId = '';
  }

  /** Without a texture the node is a mere holder and costs the renderer nothing. */
  show(texture: Texture | null): void {
    const pipe = texture ? 'sprite' : '';
    if (pipe !== this.renderPipeId) {
      this.renderPipeId = pipe;
      const group = this.parentRenderGroup;
      if (group) group.structureDidChange = true;
    }
    this.texture = texture ?? Texture.EMPTY;
    this.onViewUpdate();
  }

  override get visualBounds() {
    const box = this.quad;
    box.minX = -this.anchorX * this.boxWidth;
    box.maxX = box.minX + this.boxWidth;
    box.minY = -(1 - this.anchorY) * this.boxHeight;
    box.maxY = box.minY + this.boxHeight;
    return box;
  }

  protected override updateBounds(): void {
    Object.assign(this._bounds, this.visualBounds);
  }

  tintOwn(color: number): void {
    this.own = ((color & 0xff) << 16) | (color & 0xff00) | (color >> 16);
    this.onViewUpdate();
  }
}

const mix = (a: number, b: number, shift: number) =>
  (Math.round((((a >>> shift) & 255) * ((b >>> shift) & 255)) / 255) << shift) >>> 0;

Object.defineProperty(Skin.prototype, 'groupColorAlpha', {
  get(this: Skin & { inherited: number }) {
    const all = this.inherited;
    if (this.own === 0xffffff) return all;
    return ((all & 0xff000000) | mix(all, this.own, 0) | mix(all, this.own, 8) | mix(all, this.own, 16)) >>> 0;
  },
  set(this: { inherited: number }, value: number) {
    this.inherited = value;
  },
});
