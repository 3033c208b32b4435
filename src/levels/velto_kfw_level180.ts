import { velto_kfw_level179 } from './velto_kfw_level179.ts';

export class velto_kfw_level180 extends velto_kfw_level179 {
  protected override readonly shelf = 'LastLevel';
  protected override readonly counted = ['9teshuguanqia8', '9teshuguanqia9'] as const;
  override playBtnSound(): void {}
}
