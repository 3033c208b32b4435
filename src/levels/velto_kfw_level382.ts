import { delay, fadeOut, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { onScreen } from './forms/area.ts';
import { lure } from './forms/carry.ts';
import { meadow } from './forms/places.ts';
import { StirredLevel } from './forms/posture.ts';
import { grill } from './forms/props.ts';
import { level, thing } from './forms/scene.ts';

export class velto_kfw_level382 extends StirredLevel {
  fireNode = nodes('fire');
  protected readonly gesture = 'ADOWN';
  protected override readonly seconds = 0.5;

  bucket = node();

  override onLoad(): void {
    super.onLoad();
    lure(this, this.bucket, onScreen);
    this.fireNode.forEach((fire, i) => {
      fire.run(sequence(delay(0.1 * i), repeatForever(scaleTo(0.1, 0.9), scaleTo(0.1, 1))));
    });
  }

  protected override stir(): void {
    this.fireNode.forEach((fire, i) => {
      fire.stopAllActions();
      fire.run(sequence(delay(0.1 * i), fadeOut(0.3)));
    });
  }
}

export default level(
  velto_kfw_level382,
  {
    ask: '烧烤结束，把火灭掉吧！',
    hint: '水桶是空的。不过，火也得喘气。',
    answer: '把手机扣在桌上，火就被闷灭了。',
    praise: '消防员叔叔给你留了最后一串。',
  },
  [
    meadow(-290),
    ...[-120, 0, 120].map((x, i) => thing(`fire${i + 1}`, [x, -140], 'fire', [170, 190])),
    ...grill(),
    thing('stick', [-150, 70], 'bone', 120),
    thing('plate', [140, 66], 'bone', 100, { rotation: 50 }),
    thing('bucket', [280, -315], 'bucket', 160, { rotation: 100 }),
  ],
);
