import type { Node } from '../../../engine/node.ts';
import { instantiate } from '../../../engine/scene-data.ts';
import { Manager } from '../Manager.ts';

export class ResManager {
  /** A new instance at each call. */
  getPrefab(path: string, done: (node: Node) => void, failed?: () => void): void {
    Manager.Assets.loadPrefab(path, (prefab) => done(instantiate(prefab)), failed);
  }
  getConfig<T>(path: string, done: (data: T) => void, failed?: () => void): void {
    Manager.Assets.loadConfig(path, done, failed);
  }
}
