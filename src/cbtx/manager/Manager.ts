import { AssetManager } from './asset/AssetManager.ts';
import { EffectManager } from './effect/EffectManager.ts';
import { ModuleManager } from './module/ModuleManager.ts';
import { NodePoolManager } from './pool/NodePoolManager.ts';
import { RemindManager } from './remind/RemindManager.ts';
import { ResManager } from './res/ResManager.ts';
import { SoundManager } from './sound/SoundManager.ts';
import { UIManager } from './ui/UIManager.ts';

const instances = new Map<new () => object, object>();

function getService<T extends object>(type: new () => T): T {
  const known = instances.get(type) as T | undefined;
  if (known) return known;
  const manager = new type();
  instances.set(type, manager);
  return manager;
}

/** Services of the rescue game, each created on first use. */
export const Manager = {
  get Module(): ModuleManager {
    return getService(ModuleManager);
  },
  get Remind(): RemindManager {
    return getService(RemindManager);
  },
  get Assets(): AssetManager {
    return getService(AssetManager);
  },
  get Sound(): SoundManager {
    return getService(SoundManager);
  },
  get UI(): UIManager {
    return getService(UIManager);
  },
  get Res(): ResManager {
    return getService(ResManager);
  },
  get nodePool(): NodePoolManager {
    return getService(NodePoolManager);
  },
  get Effect(): EffectManager {
    return getService(EffectManager);
  },
  start(): void {
    for (const type of [ModuleManager, RemindManager, AssetManager, SoundManager, UIManager, ResManager])
      getService<object>(type);
  },
  /** Only for tests. */
  clear(): void {
    instances.clear();
  },
};
