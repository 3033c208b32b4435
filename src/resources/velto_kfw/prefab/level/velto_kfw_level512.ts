/*
 * Draws a four-line chat between a boy and a girl, for a puzzle where the liar's nose grows when
 * she is pulled down.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level512 } from '../../../../levels/velto_kfw_level512.ts';

/**
 * mine picks the side: true shifts the bubble to x 40, puts the tail at 0.9 and colours it green.
 * rest goes to the bubble and not to the group, so a click set there belongs to the bubble.
 */
const speak = (i: number, y: number, words: string, mine: boolean, rest: Partial<NodeData> = {}): NodeData =>
  group(
    `speak${i}`,
    [0, y],
    [
      thing(
        'pic',
        [mine ? 40 : -40, 0],
        { draw: 'bubble', tail: mine ? 0.9 : 0.1, fill: mine ? '#c8f2b2' : '#fff' },
        [430, 110],
        rest,
      ),
      text('label', [mine ? 40 : -40, 10], words, 38),
    ],
  );

/**
 * The girl's last bubble passes 2 to onBtn, while the boy passes 1.
 */
export default level(
  velto_kfw_level512,
  {
    ask: '谁在说谎？',
    hint: '往下拉一拉，看清楚。',
    answer: '按住女孩往下划，她的鼻子就变长了，再点她一下。',
    praise: '测谎仪今天可以下班了。',
  },
  [
    speak(1, 330, '小美，我爱你！', false),
    speak(2, 200, '我也是', true),
    speak(3, 70, '隆胸去吗？', false),
    speak(4, -60, '38D的我，不需要', true, { click: tap('onBtn', 2) }),
    thing('item1', [-240, -280], 'boy', 210, { click: tap('onBtn', 1) }),
    group('seat', [200, -280], [thing('girl', [0, 0], 'girl', 210)]),
  ],
);
