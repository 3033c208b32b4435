import { bus } from '../../engine/events.ts';
import { type Prefab, prefab, use } from '../../engine/scene-data.ts';
import stars from '../../resources/velto_kfw/prefab/panel/velto_kfw_startUI.ts';
import { velto_kfw_ios_start } from '../../script/ui/panel/velto_kfw_ios_start.ts';

/** The game's rating popup, telling the level that opened it of stars that were given. */
export class RatingPopup extends velto_kfw_ios_start {
  is43 = false;

  override onSendBtn(): void {
    super.onSendBtn();
    if (this.is43 && !this.isValid) bus.emit('star');
  }
}

const { root } = stars;

export const rating: Prefab = prefab({
  ...root,
  parts: root.parts?.map((part) => (part.type === velto_kfw_ios_start ? use(RatingPopup) : part)),
});
