import { node, nodes } from '../../../engine/bindings.ts';
import { Label } from '../../../engine/label.ts';
import { common } from '../../velto_kfw_Common.ts';
import { PanelBase } from './PanelBase.ts';

/** All titles, with the player's own and what is still to come. */
export class velto_kfw_growthLineRankUI extends PanelBase {
  rows = nodes('rank');
  mark = node('rankMark');
  m_btnClose = node('btnClose');

  override onLoad(): void {
    const current = common.getCurrentTitle();
    this.rows.forEach((row, i) => {
      const label = row.child('name')?.get(Label);
      if (label) label.string = i > current ? '？？？' : common.growthLineCommon.growthLineTitle[i];
      row.opacity = i > current ? 120 : 255;
      if (i === current) this.mark.position = row.position;
    });
  }

  override onEnable(): void {
    super.onEnable();
    this.showLater(this.m_btnClose);
  }

  onColoseBtn(): void {
    this.playBtnSound();
    this.node.destroy();
  }
}
