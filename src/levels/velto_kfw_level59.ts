import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';
import { hidden, optionLevel, rows, tap, thing } from './forms/scene.ts';

/** Upside down, the full one pours out. */
export class velto_kfw_level59 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = 1;
  waterNode = node();

  override playRightAction(): void {
    super.playRightAction();
    this.waterNode.active = true;
  }
}

const places = rows(6, 3, [236, 330], -70);

export default optionLevel(
  velto_kfw_level59,
  {
    ask: '水在哪个桶里？',
    hint: '全倒过来，不就知道了？',
    answer: '把手机倒过来，有水的那个桶就漏底了。',
    praise: '水落桶出，案子破了。',
  },
  [
    hidden(
      thing(
        'water',
        [places[4][0], places[4][1] + 140],
        {
          draw: 'path',
          fill: '#26c9fc',
          stroke: null,
          view: [100, 140],
          d: 'M20 140C22 100 32 60 4 10C16 24 24 6 34 14C42 2 52 14 60 6C68 4 76 18 96 8C70 60 80 100 82 140Z',
        },
        [170, 190],
      ),
    ),
    ...places.map((at, i) => thing(`bucket${i + 1}`, at, 'bucket', 200, { click: tap('onBtn', i + 1) })),
  ],
);
