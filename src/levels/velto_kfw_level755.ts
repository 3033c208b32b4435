import { RED } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import { onStroke } from './forms/gestures.ts';
import { shelf } from './forms/places.ts';
import { onRub, TRACE } from './forms/rub.ts';
import { BLUE, group, hidden, level, tap, text, thing, withVideo } from './forms/scene.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

/** Vinegar without its right half, and water: the bottle of spirit lacks just that. */
export class velto_kfw_level755 extends StepLevel {
  protected override readonly decoy = 'drinkCan';
  protected override readonly drags = ['basin', 'cup', 'jar', 'capsule'];
  protected readonly steps = [
    own('rub', { hide: ['xiTouch', 'xi'], sound: null }),
    drop('shui', 'you', { show: 'jiu' }),
    drop('jiu', 'jieyao', { show: 'medicineBottle', hide: 'capsule' }),
    drop('medicineBottle', 'mermaid1', { show: 'mermaid2', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const half = this.thing('xi');
    const rubbed = () => {
      half.opacity -= 15;
      if (half.opacity <= TRACE) this.did('rub');
    };
    const place = this.thing('xiTouch');
    onRub(place, rubbed, () => this.state === 0);
    // Or it is swept away in one go.
    onStroke(place, ({ x, y }) => Math.hypot(x, y) > 60 && this.did('rub'));
  }
}

const scratched: Look = {
  draw: 'layers',
  layers: [
    { look: 'own/mermaid-scared', size: [330, 274] },
    {
      look: { draw: 'path', view: [60, 40], d: 'M6 8L30 30M20 4L44 28M36 4L56 24', fill: null, stroke: RED, line: 6 },
      size: [60, 40],
      at: [50, -78],
    },
  ],
};
const WORDS = 68;

export default level(
  velto_kfw_level755,
  {
    ask: '美人鱼蹭破了尾巴，帮她消消毒！',
    hint: '醋去掉一半，再加点水。',
    answer: '擦掉“醋”的右半边，把“水”拖过去变成“酒”，再把“酒”拖到“精”上，最后把酒精拿给她。',
    praise: '汉字拼得好，伤口好得早。',
  },
  [
    thing('puddle', [0, 155], { draw: 'circle', fill: BLUE }, [460, 90]),
    shelf(0, -66),
    shelf(0, -404),
    thing('mermaid1', [0, 240], scratched, 330, { click: tap('onBtn', 1) }),
    hidden(thing('mermaid2', [0, 240], 'own/mermaid-happy', 330)),
    thing('jar', [-240, 0], 'amphora', 140),
    thing('cup', [0, 0], 'glass-of-milk', 130),
    thing('capsule', [240, 0], 'lotion-bottle', 140),
    hidden(
      group(
        'medicineBottle',
        [240, -65],
        [thing('tube', [0, 65], 'lotion-bottle', 140), text('jiejiuyao', [-5, -75], '酒精', WORDS)],
        { size: [210, 270] },
      ),
    ),
    thing('basin', [-150, -340], 'bucket', 140),
    thing('drinkCan', [150, -340], 'beverage-box', 130, withVideo),
    text('baikai', [-34, -140], '白开', WORDS),
    text('you', [-262, -140], '酉', WORDS, { scale: [0.6, 1] }),
    text('xi', [-222, -140], '昔', WORDS, { scale: [0.6, 1] }),
    { name: 'xiTouch', at: [-222, -140], size: [80, 110] },
    text('jieyao', [270, -140], '精', WORDS),
    text('shui', [68, -140], '水', WORDS),
    hidden(text('jiu', [-240, -140], '酒', WORDS)),
  ],
);
