import { dropLevel } from '../../../../levels/forms/drop.ts';
import { BLUE, key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level633 } from '../../../../levels/velto_kfw_level633.ts';

export default dropLevel(
  velto_kfw_level633,
  {
    ask: '怎么跳过悬崖？',
    hint: '空着肚子，哪来的力气？',
    answer: '别按了，先把水里的鱼喂给小猫，它自己会跳。',
    praise: '小猫：减肥？那是跳过去以后的事。',
  },
  [
    thing('fish', [20, -350], 'tropical-fish', 120),
    thing('man', [-250, -62], { draw: 'layers', layers: [{ look: 'cat', size: [150, 150], flip: true }] }, 150),
  ],
  [
    thing('sea', [0, -370], { draw: 'waves', fill: BLUE, height: 10 }, [1400, 170]),
    thing('cliff1', [-560, -300], { draw: 'box', fill: '#c99a6b', radius: 16 }, [1000, 330]),
    thing('cliff2', [610, -300], { draw: 'box', fill: '#c99a6b', radius: 16 }, [1000, 330]),
    thing('pic', [285, -75], 'tent', 130, { click: tap('clickMusic') }),
    key('goBtn', [0, 280], '蓄力', tap('goBtn'), [240, 110], YELLOW),
  ],
);
