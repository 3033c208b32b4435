import { common } from '../../velto_kfw_Common.ts';
import { GainPanel } from './GainPanel.ts';
import { level } from './words.ts';

/** A new title. */
export class velto_kfw_promote extends GainPanel {
  m_openByLvUpFlag = false;
  /** Opened from the list of titles, for the title `idx`. */
  isRank = false;
  idx = 0;

  override onLoad(): void {
    super.onLoad();
    const { growthLineTitle, growthLineLv } = common.growthLineCommon;
    // The level just passed is not saved yet, but its title counts.
    const index = this.isRank ? this.idx : growthLineLv.findLastIndex((from) => from <= level());
    this.picture.look = common.gameScene?.titlesImages[index] ?? null;
    this.titleLabel.string = growthLineTitle[index];
    this.subLabel.string = `Lv.${index + 1}`;
  }

  override onDisable(): void {
    if (!this.isRank) common.gameScene?.showSuccessUI();
  }

  onCloseBtn(): void {
    this.playBtnSound();
    this.node.destroy();
  }
}
