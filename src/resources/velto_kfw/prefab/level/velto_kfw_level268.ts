import type { Shape } from '../../../../engine/look/shapes.ts';
import { level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level268 } from '../../../../levels/velto_kfw_level268.ts';

const box = (fill: string): Shape => ({ draw: 'box', fill, radius: 40 });

export default level(
  velto_kfw_level268,
  {
    ask: '快！先点红色 3 下，\n再点黄色 5 下！',
    hint: '手快不如眼尖。',
    answer: '黄色点到第 3 下会变红。停手等它变回黄色，再点 2 下。',
    praise: '刹得住的手，才是好手。',
  },
  [
    thing('box1', [-180, 40], box('#f4694c'), 290, { children: [text('num1', [0, 0], '', 120)] }),
    thing('box2', [180, 40], box('#ffd166'), 290, { children: [text('num2', [0, 0], '', 120)] }),
  ],
  { bind: { orangeSf: box('#f4694c'), yellowSf: box('#ffd166') }, tick: [0, -220] },
);
