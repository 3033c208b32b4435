import { node, part } from '../../src/engine/bindings.ts';
import { BoxCollider, type OverlapListener, overlaps } from '../../src/engine/colliders.ts';
import { Component } from '../../src/engine/component.ts';
import { EditBox } from '../../src/engine/edit-box.ts';
import { Label } from '../../src/engine/label.ts';
import { motion } from '../../src/engine/motion.ts';
import { type NodeData, prefab, press, use } from '../../src/engine/scene-data.ts';
import type { TouchEvent } from '../../src/engine/touch.ts';

/** Has a node for each kind of input that levels use. `done` lists the inputs received. */
export class Kinds extends Component implements OverlapListener {
  dragged = node();
  pinched = node();
  field = part(EditBox);
  done: string[] = [];
  private unwatch: (() => void)[] = [];

  override onLoad(): void {
    this.dragged.on('touch-move', ({ delta }: TouchEvent) => {
      this.dragged.x += delta.x;
    });
    this.dragged.on('touch-end', () => this.tell(`drag ${Math.round(this.dragged.x / 10) * 10}`));
    this.pinched.on('touch-move', ({ touches }: TouchEvent) => {
      if (touches.length === 2) this.tell('two fingers');
    });
    this.field.onChange = (text) => this.tell(`typed ${text}`);
    this.unwatch = [motion.watch('SHAKE', (on) => on && this.tell('shaken')), overlaps.watch(this)];
  }
  override onDestroy(): void {
    for (const end of this.unwatch) end();
  }

  onTap(): void {
    this.tell('tap');
  }
  onOverlapStart(): void {
    this.tell('overlap');
  }

  private tell(what: string): void {
    if (!this.done.includes(what)) this.done.push(what);
  }
}

const box = (name: string, x: number, y: number, rest: Partial<NodeData> = {}): NodeData => ({
  name,
  at: [x, y],
  size: [120, 120],
  look: { draw: 'box' },
  ...rest,
});

export default prefab({
  name: 'kinds',
  at: [375, 667],
  parts: [use(Kinds), use(BoxCollider, { width: 100, height: 100, offset: { x: 200, y: -540 } })],
  children: [
    box('tapped', -200, 300, { click: press(Kinds, 'onTap') }),
    box('dragged', -200, -540, { parts: [use(BoxCollider)] }),
    box('pinched', 0, 0, { size: [300, 200] }),
    box('field', 200, 300, {
      parts: [use(EditBox, { label: part(Label, 'letters') })],
      children: [{ name: 'letters', text: { text: '' } }],
    }),
  ],
});
