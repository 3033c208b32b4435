import { moveTo } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import { Component } from '../engine/component.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { instantiate } from '../engine/scene-data.ts';
import type { TouchEvent } from '../engine/touch.ts';
import keyPrefab from '../resources/hdqyj/prefab/key.ts';
import { app } from './app.ts';

/** A pile of keys to drag to the key sliders; a key that is let go elsewhere slides back. */
export class keyBox extends Component {
  label = part(Label, 'count');
  num = 0;
  /** Gone with its last key. */
  isHideNode = false;

  override onLoad(): void {
    this.node.on('child-removed', () => {
      this.count();
      if (this.isHideNode && !this.label.string) this.node.active = false;
    });
    this.fill();
  }

  /** Adds `num` keys. */
  fill(): void {
    for (let i = 0; i < this.num; i++) this.add(instantiate(keyPrefab));
    this.count();
  }

  private add(key: Node): void {
    const { node } = this;
    node.addChild(key);
    key.on('touch-start', () => key.stopAllActions());
    key.on('touch-move', ({ location }: TouchEvent) => {
      key.position = node.toLocal(location);
    });
    for (const end of ['touch-end', 'touch-cancel']) {
      key.on(end, () => app.action(moveTo(0.3, 0, 0), false, key));
    }
  }

  private count(): void {
    const left = this.node.children.filter(({ name }) => name === 'key').length;
    this.label.string = left ? String(left) : '';
  }
}
