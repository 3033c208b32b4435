import { loadData, loadPrefab, resourcesIn } from '../../../engine/resources.ts';
import type { Prefab } from '../../../engine/scene-data.ts';
import { LogUtils } from '../../utils/LogUtils.ts';

type Answer = (error: Error | null, asset: unknown) => void;
type Load = (path: string, answer: Answer) => void;

const loadAny: Load = (path, answer) =>
  loadData<object>(path, (error, data) => {
    if (data && 'root' in data) loadPrefab(path, answer);
    else answer(error, data);
  });

/** Loads each path once and keeps it. Whoever asks while it is on its way waits for the same load. */
export class AssetManager {
  private readonly kept = new Map<string, unknown>();
  private readonly waiting = new Map<string, Answer[]>();

  loadPrefab(path: string, done: (prefab: Prefab) => void, failed = () => {}): void {
    this.load(path, loadPrefab, (error, prefab) => (error ? failed() : done(prefab as Prefab)));
  }

  /** Loads everything below a folder. */
  loadDir(folder: string, done: (found: unknown[]) => void, failed = () => {}): void {
    const paths = resourcesIn(`${folder}/`);
    const found: unknown[] = [];
    if (!paths.length) done(found);
    let left = paths.length;
    let whole = true;
    const count = () => {
      if (--left === 0) whole ? done(found) : failed();
    };
    for (const path of paths) {
      this.load(path, loadAny, (error, asset) => {
        if (error) whole = false;
        else found.push(asset);
        count();
      });
    }
  }

  private load(path: string, read: Load, answer: Answer): void {
    const queue = this.waiting.get(path);
    if (this.kept.has(path) || queue) {
      if (queue) queue.push(answer);
      else answer(null, this.kept.get(path));
      return;
    }
    this.waiting.set(path, [answer]);
    read(path, (error, asset) => {
      const answers = this.waiting.get(path) ?? [];
      this.waiting.delete(path);
      if (error) LogUtils.error(`加载资源失败： ${path}`, error);
      else {
        LogUtils.load(`加载资源成功： ${path}`);
        this.kept.set(path, asset);
      }
      for (const one of answers) one(error, asset);
    });
  }
}
