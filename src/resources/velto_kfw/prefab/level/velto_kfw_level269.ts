import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level269 } from '../../../../levels/velto_kfw_level269.ts';

export default level(
  velto_kfw_level269,
  {
    ask: '小猪睡得真香，怎么弄醒它？',
    hint: '它靠哪儿喘气？',
    answer: '捏住它的鼻子，按住四秒钟别松手，它就憋醒了。',
    praise: '小猪：我梦见自己在潜水！',
  },
  [
    thing(
      'pig',
      [0, -90],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#fffaf0', radius: 40 }, size: [560, 260], at: [0, 90] },
          { look: { draw: 'box', fill: '#9bdcff', radius: 30 }, size: [640, 200], at: [0, -170] },
        ],
      },
      [640, 540],
    ),
    thing('head1', [0, -10], 'own/pig-asleep', 440),
    hidden(thing('head2', [0, -10], 'own/pig-startled', 440)),
    hidden(thing('head3', [0, -10], 'own/pig-startled', 440)),
    thing('zzz', [215, 270], 'zzz', 150),
    { name: 'nose', at: [0, -98], size: [160, 110] },
  ],
  { tick: [220, 170] },
);
