import type { Clip } from '../../../engine/bindings.ts';
import type { AnimationClips } from '../../../engine/character-animator.ts';
import type { Look } from '../../../engine/look/textures.ts';
import type { Node } from '../../../engine/node.ts';
import { instantiate } from '../../../engine/scene-data.ts';
import { LogUtils } from '../../utils/LogUtils.ts';
import { Manager } from '../Manager.ts';

const DRAWN = 'textures/draw/';
const ATLAS = '0-draw';

export class ResManager {
  getPrefab(path: string, done: (node: Node) => void, failed?: () => void): void {
    Manager.Assets.loadPrefab(path, (prefab) => done(instantiate(prefab)), failed);
  }
  getAudio(path: string, done: (clip: Clip) => void, failed?: () => void): void {
    Manager.Assets.loadAudioClip(path, done, failed);
  }
  getConfig<T>(path: string, done: (data: T) => void, failed?: () => void): void {
    Manager.Assets.loadConfig(path, done, failed);
  }
  getAnimClip(path: string, done: (clips: AnimationClips) => void, failed?: () => void): void {
    Manager.Assets.loadAnimClip(path, done, failed);
  }
  getDragonBoneDirAssets(name: string, done: (found: unknown[]) => void, failed?: () => void): void {
    Manager.Assets.loadDir(`dragonbones/product/${name}`, done, failed);
  }
  /** Loads an image from the texture atlas or, if it isn't there, from its own file. */
  getCommon(name: string, done: (look: Look) => void, failed = () => {}): void {
    const path = DRAWN + name;
    const loose = () => {
      LogUtils.warn(`${ATLAS} ${name}`);
      const lose = () => {
        LogUtils.error(`${path} ${ATLAS}`);
        failed();
      };
      Manager.Assets.loadSprite(path, done, lose);
    };
    const find = (looks: Look[]) => {
      const look = looks.find((one) => one === name);
      if (look) done(look);
      else loose();
    };
    Manager.Assets.loadSpriteAtlas(DRAWN + ATLAS, find, loose);
  }
}
