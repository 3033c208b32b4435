import { storage } from '../../engine/storage.ts';
import { AppConfig } from '../config/AppConfig.ts';

/** Returns a storage key that no other app or environment uses. */
function key(name: string): string {
  const { appName, appid } = AppConfig.getAppConfig;
  return [AppConfig.env, appName, appid, name].join('_');
}

export const LocalStore = {
  setItem: (name: string, text: string): void => storage.set(key(name), text),
  getItem: (name: string): string | null => storage.get(key(name)),
  removeItem: (name: string): void => storage.remove(key(name)),
  /** Calls `onChange` when another browser tab has changed the storage. */
  watch(onChange: (isChanged: (name: string) => boolean) => void, owner?: object): void {
    const tell = (changed: string | null) => onChange((name) => changed === null || changed === key(name));
    storage.events.on('changed', tell, owner);
  },
};
