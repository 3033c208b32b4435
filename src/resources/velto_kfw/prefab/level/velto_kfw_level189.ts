import type { Shape } from '../../../../engine/look/shapes.ts';
import { use } from '../../../../engine/scene-data.ts';
import { cards, optionLevel, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level189 } from '../../../../levels/velto_kfw_level189.ts';
import { velto_kfw_TouchDragger } from '../../../../script/velto_kfw_TouchDragger.ts';

const HAIR: Shape = {
  draw: 'path',
  view: [100, 120],
  fill: '#7d4533',
  d: 'M50 4C84 4 98 30 96 62L98 116L76 116L78 58Q74 34 50 34Q26 34 22 58L24 116L2 116L4 62C2 30 16 4 50 4Z',
};

export default optionLevel(
  velto_kfw_level189,
  {
    ask: '哪张图是男扮女装？',
    hint: '头发是真的吗？',
    answer: '把第一位的假发拖下来，露出光头，再点他。',
    praise: '假发可以摘，尊严不可以。',
  },
  [
    ...cards(
      2,
      [
        ['img1', 'man-bald', 1],
        ['img2', 'woman', 2],
        ['img3', 'woman-curly-hair', 3],
        ['img4', 'woman-red-hair', 4],
      ],
      { pic: 170 },
    ),
    thing('img1-1', [-185, 158], HAIR, [150, 150], { parts: [use(velto_kfw_TouchDragger)] }),
  ],
);
