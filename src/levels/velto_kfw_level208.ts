import { SharePage } from './sets/page.ts';

export class velto_kfw_level208 extends SharePage {
  protected readonly counted = ['9teshuguanqia19', '9teshuguanqia20', '10fenxiangchenggong12'] as const;
}
