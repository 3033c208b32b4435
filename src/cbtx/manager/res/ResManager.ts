import type { Node } from '../../../engine/node.ts';
import { instantiate } from '../../../engine/scene-data.ts';
import { Manager } from '../Manager.ts';

export class ResManager {
  /** Gives a new instance at each call. */
  getPrefab(path: string, done: (node: Node) => void, failed?: () => void): void {
    Manager.Assets.loadPrefab(path, (prefab) => done(instantiate(prefab)), failed);
  }
}
