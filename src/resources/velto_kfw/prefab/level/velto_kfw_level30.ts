/*
 * Presents a time-telling puzzle whose pictured clocks mislead, since the answer is the player's
 * own time typed as four digits. A sun with a hidden moon in the same spot, an analogue clock over
 * a digital one, and a keypad with its display make up the scene.
 */
import { ORANGE, RED } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { keypadKeys } from '../../../../levels/forms/numbers.ts';
import { CREAM, hidden, INK, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level30 } from '../../../../levels/velto_kfw_level30.ts';

/**
 * Shared by both clocks and the tick option, so they move together. The 420-wide dial fully hides
 * the 330 by 170 digital clock, whose corners lie about 186 from the centre against a radius of
 * 210.
 */
const MIDDLE = [60, 170] as const;
/**
 * The anchor sits 6% up from the lower end, so the hand turns about the dial's centre: a 100-long
 * hand has 6 units behind the pivot and 94 ahead.
 */
const hand = (i: number, length: number, width: number, fill: string): NodeData =>
  thing(`hand${i}`, [0, 0], { draw: 'box', radius: 5, fill, stroke: null }, [width, length], { anchor: [0.5, 0.06] });

export default level(
  velto_kfw_level30,
  {
    ask: '现在几点几分？',
    hint: '图里的钟，信不得。',
    answer: '图里的钟都是骗人的。看看你自己的时间，四位数输进去。',
    praise: '时间不早了，再玩一关就睡？',
  },
  [
    thing('sun', [-250, 290], 'sun', 140, { click: tap('onSunBtn') }),
    hidden(thing('moon', [-250, 290], 'crescent-moon', 140, { click: tap('onMoonBtn') })),
    thing('clock2', MIDDLE, { draw: 'box', fill: INK }, [330, 170], {
      children: [
        text('hours', [-75, 0], '00', 100, { text: { text: '00', size: 100, color: '#9be7c4' } }),
        text('colon', [0, 6], ':', 90, { text: { text: ':', size: 90, color: '#9be7c4' } }),
        text('minutes', [75, 0], '00', 100, { text: { text: '00', size: 100, color: '#9be7c4' } }),
      ],
    }),
    thing(
      'clock1',
      MIDDLE,
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: ORANGE }, size: [420, 420] },
          { look: { draw: 'circle', fill: '#fff', line: 4 }, size: [350, 350] },
          ...Array.from({ length: 12 }, (_, i) => {
            // One twelfth of a circle per numeral, starting at 30 degrees for 1.
            const turn = ((i + 1) * Math.PI) / 6;
            // Sine for x and cosine for y makes the angle run clockwise from the top: 3 lands at
            // [138, 0] and 12 at [0, 138].
            const at = [138 * Math.sin(turn), 138 * Math.cos(turn)] as const;
            return { look: { draw: 'text', lines: [String(i + 1)], size: 42 }, size: [60, 60], at } as const;
          }),
        ],
      },
      420,
      { children: [hand(1, 100, 14, INK), hand(2, 140, 9, RED)] },
    ),
    ...keypadKeys(
      velto_kfw_level30,
      thing('time', [-100, -112], { draw: 'box', fill: CREAM }, [320, 100], {
        children: [
          ...[-110, -50, 50, 110].map((x, i) => text(`digit${i + 1}`, [x, 0], '0', 64)),
          text('dots', [0, 4], ':', 60),
        ],
      }),
    ),
  ],
  { tick: MIDDLE },
);
