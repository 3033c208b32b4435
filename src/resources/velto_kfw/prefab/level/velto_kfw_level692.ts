/*
 * Sets a puzzle in which a falling cup makes the mother open her mouth so that the soup can be
 * given to her instead of the boy.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level692 } from '../../../../levels/velto_kfw_level692.ts';

/**
 * The dish is listed last so that its front hides the lower part of the soup. The lips group is
 * empty and marks an area 70 below the centre of the mother's face. The cup stands on the plank
 * above her, and the nail near the plank's right end is what the player taps.
 */
export default dropLevel(
  velto_kfw_level692,
  {
    ask: '他不想吃妈妈做的汤！',
    hint: '怎么让妈妈先张嘴？',
    answer: '点掉螺丝，杯子砸得妈妈“哎哟”张嘴，把汤给她喝。',
    praise: '妈妈：原来我做的汤是这个味道！',
  },
  [
    group(
      'bowl',
      [-200, -300],
      [
        thing('soup', [0, 26], { draw: 'circle', fill: '#a8d672' }, [170, 54]),
        thing('steam', [0, 80], 'hot-springs', 60),
        thing(
          'dish',
          [0, -18],
          { draw: 'path', view: [100, 50], d: 'M2 3H98C96 32 76 48 50 48C24 48 4 32 2 3Z', fill: '#fff' },
          [190, 96],
        ),
      ],
      { size: [190, 140], z: 1 },
    ),
    group('mother', [205, -120], [thing('face', [0, 0], 'woman', 270)], { size: [270, 270] }),
    group('lips', [205, -190], [], { size: [170, 150] }),
  ],
  [
    thing('boy', [-200, 0], 'own/boy-refuses', 250),
    thing('plank', [100, 335], { draw: 'box', fill: '#d3883e', radius: 6 }, [270, 26]),
    thing('cup', [100, 390], 'teacup-without-handle', 90, { z: 1 }),
    thing('nail', [220, 335], 'nut-and-bolt', 80, { click: tap('clickBtn') }),
  ],
);
