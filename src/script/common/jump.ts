import { later } from '../../engine/clock.ts';
import { bus } from '../../engine/events.ts';
import { scenes } from '../../engine/scenes.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { toast } from '../ui/toast.ts';
import { levelMap1 } from './play-order.ts';

declare global {
  /** For development. */
  var jumpLevel: typeof jumpTo | undefined;
}

/** Clears all levels below the wanted one and plays it. Takes a display level, or a level id. */
export function jumpTo(target: number, byId: boolean): void {
  const level = byId ? levelMap1.indexOf(target) + 1 : target;
  if (!(level >= 1 && level <= levelMap1.length)) {
    toast('输入关卡错误');
    return;
  }
  const { clearLv } = fw.lsd;
  const { lvIndex } = fw.cls;
  clearLv.value = Object.fromEntries(Array.from({ length: level - 1 }, (_, i) => [i + 1, 1]));
  lvIndex.updateNextRlsLv();
  later(500, () =>
    scenes.load('cogito_game', (error) => {
      if (error) return;
      later(500, () => {
        console.log('跳关', level);
        lvIndex.jumpToLv();
        bus.emit('game_initLevel');
      });
    }),
  );
}
