import { countSpecial } from './forms/share.ts';
import { SharePage } from './sets/page.ts';

export class velto_kfw_level206 extends SharePage {
  protected readonly counted = ['9teshuguanqia13', '9teshuguanqia14', '10fenxiangchenggong10'] as const;

  next(): void {
    this.playRightAction();
    countSpecial('9teshuguanqia15');
  }
}
