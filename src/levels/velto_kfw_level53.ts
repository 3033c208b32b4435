import { node } from '../engine/bindings.ts';
import { onWag } from './forms/gestures.ts';
import { OptionLevel } from './forms/options.ts';
import { optionLevel, since, tap, thing } from './forms/scene.ts';

export class velto_kfw_level53 extends OptionLevel {
  rightId = 0;
  earth = node();

  override onLoad(): void {
    onWag(
      this.earth,
      () => this.solve(),
      () => this.only1,
    );
  }
}

export default optionLevel(
  velto_kfw_level53,
  {
    ask: '请来一场大地震！',
    hint: '地球就在你手上。',
    answer: '摇一摇手机，整个地球都跟着震。',
    praise: '地球：别晃了，我的大洋都洒了！',
  },
  [
    thing('earth', [0, -20], 'globe-showing-asia-australia', 460, { click: tap('onBtn', 1) }),
    since(
      thing('splash1', [235, 190], 'sweat-droplets', 170),
      thing('splash2', [-235, 190], 'sweat-droplets', 170, { scale: [-1, 1] }),
    ),
  ],
  { tick: [250, -260], hold: { gesture: 'SHAKE', seconds: 0.2 } },
);
