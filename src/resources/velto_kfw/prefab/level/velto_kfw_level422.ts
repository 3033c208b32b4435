/*
 * Draws a face whose left eye the answer covers with a finger for two seconds.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import { INK, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level422 } from '../../../../levels/velto_kfw_level422.ts';

const EYE: Look = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#fff' }, size: [120, 130] },
    { look: { draw: 'circle', fill: INK }, size: [52, 58], at: [0, -8] },
  ],
};

/**
 * The face looks at the player, so its right eye is at x -100 and its left eye at x 100, and the
 * labels 95 below follow the same sides. Swapping them would contradict the answer. Among the
 * children, leftEye alone sets `blocks`; the face itself has the tap handler.
 */
export default level(
  velto_kfw_level422,
  {
    ask: '什么时候只能用右眼看东西？',
    hint: '左眼看不见的时候。',
    answer: '左眼被捂住的时候。用手指捂住他的左眼两秒钟。',
    praise: '独眼船长：欢迎上船！',
  },
  [
    thing('item1', [0, -30], { draw: 'circle', fill: '#ffc94d' }, 480, {
      click: tap('onBtn', 1),
      children: [
        thing('rightEye', [-100, 50], EYE, [120, 130]),
        thing('leftEye', [100, 50], EYE, [120, 130], { blocks: true }),
        thing(
          'smile',
          [0, -100],
          {
            draw: 'line',
            points: [
              [-90, 20],
              [0, -30],
              [90, 20],
            ],
            round: true,
            line: 10,
          },
          [220, 80],
        ),
        text('side1', [-100, -45], '右', 40),
        text('side2', [100, -45], '左', 40),
      ],
    }),
  ],
);
