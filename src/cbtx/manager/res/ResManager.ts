import type { Clip } from '../../../engine/bindings.ts';
import type { Node } from '../../../engine/node.ts';
import type { PuppetClips } from '../../../engine/puppet.ts';
import { instantiate } from '../../../engine/scene-data.ts';
import { Manager } from '../Manager.ts';

export class ResManager {
  /** Gives a new instance at each call. */
  getPrefab(path: string, done: (node: Node) => void, failed?: () => void): void {
    Manager.Assets.loadPrefab(path, (prefab) => done(instantiate(prefab)), failed);
  }
  getAudio(path: string, done: (clip: Clip) => void, failed?: () => void): void {
    Manager.Assets.loadAudioClip(path, done, failed);
  }
  getConfig<T>(path: string, done: (data: T) => void, failed?: () => void): void {
    Manager.Assets.loadConfig(path, done, failed);
  }
  getAnimClip(path: string, done: (clips: PuppetClips) => void, failed?: () => void): void {
    Manager.Assets.loadAnimClip(path, done, failed);
  }
}
