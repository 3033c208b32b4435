import { dropLevel } from '../../../../levels/forms/drop.ts';
import { INK, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level444 } from '../../../../levels/velto_kfw_level444.ts';

const SKIN = '#ffc94d';

export default dropLevel(
  velto_kfw_level444,
  {
    ask: '如何让人知道他在说谎？',
    hint: '小木偶一说谎，哪里会变？',
    answer: '说谎的人鼻子会变长：按住他的鼻子往左拉。',
    praise: '他：我发誓我从来没——哎哟！',
  },
  [
    thing('nose', [-130, 75], { draw: 'box', fill: '#f5a623', radius: 26 }, [210, 56]),
    thing('item2', [-200, -330], 'loudspeaker', 130),
    thing('item3', [200, -330], 'magnifying-glass-tilted-left', 130),
    thing(
      'figure',
      [60, 70],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: SKIN }, size: [380, 400] },
          { look: { draw: 'circle', fill: '#fff' }, size: [84, 92], at: [-95, 70] },
          { look: { draw: 'circle', fill: INK }, size: [34, 40], at: [-108, 66] },
          {
            look: {
              draw: 'line',
              points: [
                [-60, 20],
                [0, -10],
                [50, 24],
              ],
              round: true,
              line: 10,
            },
            size: [160, 80],
            at: [-85, -95],
          },
          {
            look: {
              draw: 'path',
              view: [100, 60],
              d: 'M6 50C4 18 30 4 52 4C80 4 97 26 97 58C88 58 86 44 80 38C58 44 30 40 18 30C14 34 12 44 6 50Z',
              fill: '#6d4534',
            },
            size: [396, 200],
            at: [2, 116],
          },
        ],
      },
      [400, 440],
    ),
  ],
  [
    thing('words', [200, 340], { draw: 'bubble', tail: 0.2, fill: '#fff' }, [300, 110]),
    text('said', [200, 352], '我从不说谎。', 36),
  ],
);
