// A page that leads to another game.

import { node } from '../../engine/bindings.ts';
import { host } from '../forms/host.ts';
import { PageLevel } from './page.ts';

/** Recommends another game; who has looked at it may go on. */
export abstract class MoreGames extends PageLevel {
  okBtn = node('btn2');
  protected readonly shelf: string = 'LastSecondLevel';
  protected readonly counted: readonly [shown: string, pressed: string] = ['9teshuguanqia6', '9teshuguanqia7'];

  override onLoad(): void {
    host.count(this.counted[0]);
  }

  onMoreGameBtn(): void {
    if (!this.only2 || !host.recommend(this.shelf)) return;
    this.playBtnSound();
    this.okBtn.active = true;
    host.count(this.counted[1]);
  }
}
