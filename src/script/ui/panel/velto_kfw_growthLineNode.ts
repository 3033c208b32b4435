import { call, delay, repeatForever, scaleTo, sequence } from '../../../engine/actions.ts';
import { node, part } from '../../../engine/bindings.ts';
import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { titlePictures } from '../../title-pictures.ts';
import { common } from '../../velto_kfw_Common.ts';

/** Who the player is by now, what comes next, and what such a one has to say. */
export class velto_kfw_growthLineNode extends Component {
  growthLineImg = part(Sprite);
  titleLvLabel = part(Label);
  titlesLabel = part(Label);
  LvTipWordLabel = part(Label);
  witticismsBg = node();
  witticismsLabel = part(Label);

  override onEnable(): void {
    const { growthLineCommon } = common;
    const title = common.getCurrentTitle();
    this.growthLineImg.look = titlePictures[title] ?? null;
    this.titleLvLabel.string = `Lv.${title + 1}`;
    this.titlesLabel.string = growthLineCommon.growthLineTitle[title] ?? '';
    this.LvTipWordLabel.string = growthLineCommon.getlevelupForeshow();
    this.witticismsBg.stopAllActions();
    this.witticismsBg.scale = 0;
    this.witticismsBg.run(
      sequence(
        delay(1.3),
        repeatForever(
          delay(4.5),
          call(() => this.speak(title)),
          scaleTo(0.3, 1),
          delay(3),
          scaleTo(0.3, 0),
        ),
      ),
    );
  }

  private speak(title: number): void {
    const { growthLineCommon } = common;
    const lines = growthLineCommon.growthLineTitleArr[title] ?? [];
    const next = growthLineCommon.growthLineWitticismsIndex + 1;
    growthLineCommon.growthLineWitticismsIndex = next < lines.length ? next : 0;
    this.witticismsLabel.string = lines[growthLineCommon.growthLineWitticismsIndex] ?? '';
  }
}
