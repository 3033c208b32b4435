import { AssetManager } from './asset/AssetManager.ts';
import { EffectManager } from './effect/EffectManager.ts';
import { ModuleManager } from './module/ModuleManager.ts';
import { NodePoolManager } from './pool/NodePoolManager.ts';
import { RemindManager } from './remind/RemindManager.ts';
import { ResManager } from './res/ResManager.ts';
import { SoundManager } from './sound/SoundManager.ts';
import { UIManager } from './ui/UIManager.ts';

const made = new Map<new () => object, object>();

function the<T extends object>(type: new () => T): T {
  const known = made.get(type) as T | undefined;
  if (known) return known;
  const manager = new type();
  made.set(type, manager);
  return manager;
}

/** Services of the rescue game. Each is created on first use and then kept. */
export const Manager = {
  get Module(): ModuleManager {
    return the(ModuleManager);
  },
  get Remind(): RemindManager {
    return the(RemindManager);
  },
  get Assets(): AssetManager {
    return the(AssetManager);
  },
  get Sound(): SoundManager {
    return the(SoundManager);
  },
  get UI(): UIManager {
    return the(UIManager);
  },
  get Res(): ResManager {
    return the(ResManager);
  },
  get nodePool(): NodePoolManager {
    return the(NodePoolManager);
  },
  get Effect(): EffectManager {
    return the(EffectManager);
  },
  /** Creates the services that are needed from the start. */
  start(): void {
    for (const type of [ModuleManager, RemindManager, AssetManager, SoundManager, UIManager, ResManager])
      the<object>(type);
  },
  /** Only for tests. */
  clear(): void {
    made.clear();
  },
};
