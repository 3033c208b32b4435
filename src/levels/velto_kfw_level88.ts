import { OptionLevel } from './forms/options.ts';
import { night, television } from './forms/places.ts';
import { optionLevel, since, tap, thing, until, word } from './forms/scene.ts';
import { room } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';

export class velto_kfw_level88 extends OptionLevel {
  rightId = 2;
}

export default optionLevel(
  velto_kfw_level88,
  {
    ask: ['请问，', word('btn', '非洲', { click: tap('onBtn', 2) }), '在哪里？'],
    hint: '地球这一面没有，别处呢？',
    answer: '地球这一面没有非洲，题目里倒有：点“非洲”两个字。',
    praise: '读万卷书，行一厘米路。',
  },
  [
    room(-400, { wall: '#fbeacb' }),
    television(285, -320),
    night('space', 285, -320),
    until(thing('earth', [0, -20], 'globe-showing-americas', 420, { click: tap('onBtn', 1) })),
    since(thing('africa', [0, -20], 'globe-showing-europe-africa', 420), saying([228, 195], '在这儿！', 0.1)),
  ],
  { ring: true },
);
