import type { Component, ComponentClass } from '../engine/component.ts';
import type { Node } from '../engine/node.ts';
import { loadPrefab } from '../engine/resources.ts';
import { instantiate, type Prefab } from '../engine/scene-data.ts';

export interface Actor<T extends Component> {
  node: Node;
  js: T;
}

export const pageFun = {
  /** A new actor that stands nowhere yet. */
  createEnemy<T extends Component>(prefab: Prefab, type: ComponentClass<T>): Actor<T> {
    const node = instantiate(prefab);
    const js = node.get(type);
    if (!js) throw new Error(`${prefab.source} has no ${type.name}`);
    return { node, js };
  },

  /** Lets something sparkle; the callback gets the sparkle, or null when there is none. */
  addFoodBlink(node: Node, done?: (blink: Node | null) => void): void {
    loadPrefab('hdqyj/ske/blink', (_, prefab) => {
      const blink = prefab && node.isValid ? node.addChild(instantiate(prefab)) : null;
      done?.(blink);
    });
  },
};
