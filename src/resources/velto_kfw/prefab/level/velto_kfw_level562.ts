import { node } from '../../../../engine/bindings.ts';
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level562 } from '../../../../levels/velto_kfw_level562.ts';

const BED = -170;

export default level(
  velto_kfw_level562,
  {
    ask: '灯泡太亮睡不着！',
    hint: '关不掉？那就请它出去。',
    answer: '开关坏了。按住灯泡往屏幕外面拖，屋里就黑了。',
    praise: '灯泡：我在走廊里，挺好的。',
  },
  [
    thing('bed', [0, BED - 60], { draw: 'box', radius: 20, fill: '#b98057' }, [560, 300]),
    thing('pillow', [0, BED + 50], { draw: 'box', radius: 40, fill: '#fff' }, [330, 170]),
    thing('sleeper', [0, BED + 60], 'relieved-face', 180, { click: tap('onBtn', 1) }),
    thing('eye', [0, BED + 60], 'flushed-face', 180),
    thing('blanket', [0, BED - 115], { draw: 'box', radius: 26, fill: '#7fb6e8' }, [590, 190], {
      click: tap('clickMusic'),
    }),
    thing('item1', [0, 230], 'own/bulb-off', 200, {
      children: [thing('light', [0, 0], 'light-bulb', 200)],
      rotation: 180,
    }),
    thing(
      '562-1',
      [285, 60],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 14 }, size: [90, 120] },
          { look: { draw: 'box', radius: 8, fill: '#ffe9a8' }, size: [44, 66] },
        ],
      },
      [90, 120],
      { click: tap('switchBtn') },
    ),
    thing('blackBg', [0, 0], { draw: 'box', fill: '#14122b', stroke: null, radius: 0 }, [750, 2000], { opacity: 0 }),
  ],
  { bind: { bagArray: [node('item1')] } },
);
