import { GREEN, group, INK, key, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level644 } from '../../../../levels/velto_kfw_level644.ts';

export default level(
  velto_kfw_level644,
  {
    ask: '在倒计时结束前到达终点！',
    hint: '让时间停下来。',
    answer: '按开始后，连敲三下计时器，砸坏它就没有倒计时了。',
    praise: '蜗牛：时间是什么？我不认识。',
  },
  [
    thing('stage', [0, 230], { draw: 'box', fill: INK }, [360, 160], {
      click: tap('hitBtn'),
      children: [
        { name: 'minutes', at: [-80, 0], text: { text: '03', size: 80, color: '#9be7c4' } },
        { name: 'colon', at: [0, 6], text: { text: ':', size: 80, color: '#9be7c4' } },
        { name: 'hundredths', at: [80, 0], text: { text: '00', size: 80, color: '#9be7c4' } },
      ],
    }),
    group('crack', [0, 230], []),
    thing('track', [0, -130], { draw: 'box', radius: 6, fill: '#cdeecb' }, [720, 70]),
    thing('destination', [320, -60], 'chequered-flag', 120, { click: tap('clickMusic') }),
    thing('snail', [-290, -60], { draw: 'layers', layers: [{ look: 'snail', size: [120, 120], flip: true }] }, 120),
    key('goBtn', [0, -300], '开始', tap('clickBtn'), [280, 110], GREEN),
  ],
);
