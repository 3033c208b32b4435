import { GREEN, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level291 } from '../../../../levels/velto_kfw_level291.ts';

export default level(
  velto_kfw_level291,
  {
    ask: '点击大象。',
    hint: '先等一等，别眨眼。',
    answer: '大象每次只来一秒。盯住长颈鹿，一变成大象就点！',
    praise: '大象：我就来拿个快递！',
  },
  [
    thing('ground', [0, -270], { draw: 'waves', fill: GREEN, height: 10 }, [760, 130]),
    thing('giraffe', [0, 20], 'own/giraffe-tall', 480),
    thing('elephant', [0, -30], 'elephant', 440),
    thing('redString', [0, 0], { draw: 'ring' }, 560),
  ],
  { tick: [0, -40] },
);
