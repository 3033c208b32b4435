import './environment.ts';
import { Sprite, Texture } from 'pixi.js';
import type { Painted } from './look/textures.ts';

/**
 * The drawn side of a node. Unlike a plain sprite it keeps a size of its own whatever its texture
 * measures, holds children, and tints its own picture only.
 */
export class Skin extends Sprite {
  boxWidth = 0;
  boxHeight = 0;
  anchorX = 0.5;
  /** Counted upwards, as nodes do. */
  anchorY = 0.5;
  /** So far its picture reaches beyond the box on all sides. */
  private edge = 0;
  /** Blue, green, red, as the renderer packs colours. */
  tintOwn = 0xffffff;
  groupTint = 0xffffffff;
  private readonly quad = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  constructor() {
    super(Texture.EMPTY);
    this.allowChildren = true;
    this.pipe = '';
  }

  private set pipe(name: string) {
    (this as { renderPipeId: string }).renderPipeId = name;
  }

  /** Without a texture the node is a mere holder and costs the renderer nothing. */
  show(sheet: Painted | null): void {
    const pipe = sheet ? 'sprite' : '';
    if (pipe !== this.renderPipeId) {
      this.pipe = pipe;
      const group = this.parentRenderGroup;
      if (group) group.structureDidChange = true;
    }
    this.texture = sheet?.texture ?? Texture.EMPTY;
    this.edge = sheet?.edge ?? 0;
    this.changed();
  }

  /** To be called after a change of size, anchor or tint. */
  changed(): void {
    // Without a texture there is nothing to redraw.
    if (this.renderPipeId) this.onViewUpdate();
  }

  override get visualBounds() {
    const { quad, edge } = this;
    quad.minX = -this.anchorX * this.boxWidth - edge;
    quad.maxX = quad.minX + this.boxWidth + 2 * edge;
    quad.minY = -(1 - this.anchorY) * this.boxHeight - edge;
    quad.maxY = quad.minY + this.boxHeight + 2 * edge;
    return quad;
  }

  protected override updateBounds(): void {
    Object.assign(this._bounds, this.visualBounds);
  }
}

const mix = (a: number, b: number, shift: number) =>
  (Math.round((((a >>> shift) & 255) * ((b >>> shift) & 255)) / 255) << shift) >>> 0;

// The renderer writes what comes from above and reads what to draw with.
Object.defineProperty(Skin.prototype, 'groupColorAlpha', {
  get(this: Skin) {
    const { groupTint: all, tintOwn: own } = this;
    if (own === 0xffffff) return all;
    return ((all & 0xff000000) | mix(all, own, 0) | mix(all, own, 8) | mix(all, own, 16)) >>> 0;
  },
  set(this: Skin, value: number) {
    this.groupTint = value;
  },
});

interface Turned {
  readonly _rotation: number;
  readonly _skew: { readonly x: number; readonly y: number };
  _cx: number;
  _sx: number;
  _cy: number;
  _sy: number;
}

// Most things turn without being skewed, and need half the sines for it.
Object.defineProperty(Skin.prototype, '_updateSkew', {
  value(this: Turned) {
    const { _rotation: turn, _skew: skew } = this;
    const plain = skew.x === 0 && skew.y === 0;
    this._cx = Math.cos(turn + skew.y);
    this._sx = Math.sin(turn + skew.y);
    this._cy = plain ? -this._sx : -Math.sin(turn - skew.x);
    this._sy = plain ? this._cx : Math.cos(turn - skew.x);
  },
});
