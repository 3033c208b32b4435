import { OptionLevel } from './forms/options.ts';
import { optionLevel, tap, thing, word } from './forms/scene.ts';

export class velto_kfw_level88 extends OptionLevel {
  rightId = 2;
}

export default optionLevel(
  velto_kfw_level88,
  {
    ask: ['请问，', word('btn', '非洲', { click: tap('onBtn', 2) }), '在哪里？'],
    hint: '它就在你眼皮底下。',
    answer: '“非洲”就写在题目里。',
    praise: '读万卷书，行一厘米路。',
  },
  [thing('earth', [0, -20], 'globe-showing-europe-africa', 420, { click: tap('onBtn', 1) })],
  { ring: true },
);
