/*
 * Builds a night-sky puzzle in which the player drags the prince over the moon before the cloud
 * stops hiding it. The moon and cloud share one group, and an unseen 240 by 240 mark named item2
 * sits at the same centre. The bind block hands item1, the prince, and that mark to the level
 * class as bagArray, in that order.
 */
import { node } from '../../../../engine/bindings.ts';
import type { Layer } from '../../../../engine/look/shapes.ts';
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level588 } from '../../../../levels/velto_kfw_level588.ts';

/**
 * Height shared by the sky, the moon group and item2; they must move together or the drop mark
 * leaves the moon.
 */
const SKY = 190;
/**
 * Sizes cycle through 22, 28 and 34 by index, so the fourth star is 22 again.
 */
const stars = [
  [-300, 120],
  [-230, -90],
  [-170, 140],
  [40, 145],
  [300, 130],
  [320, -110],
  [-330, 10],
].map(([x, y], i): Layer => ({ look: 'star', size: [22 + (i % 3) * 6, 22 + (i % 3) * 6], at: [x, y] }));

export default level(
  velto_kfw_level588,
  {
    ask: '不要变成狼人。',
    hint: '看不见月亮，就没事。',
    answer: '趁月亮还没全出来，把王子拖到月亮上，挡住它！',
    praise: '王子：这个月的剃毛钱省下了。',
  },
  [
    thing(
      'sky',
      [0, SKY],
      { draw: 'layers', layers: [{ look: { draw: 'box', fill: ['#2b2d5b', '#5a4a86'] }, size: [710, 400] }, ...stars] },
      [710, 400],
    ),
    group(
      'heaven',
      [0, SKY],
      [
        thing('moon', [0, 0], { draw: 'layers', layers: [{ look: 'full-moon', size: [170, 170] }] }, 232),
        thing('cloud', [0, 0], { draw: 'picture', name: 'cloud', fill: '#8f8aa8' }, 290),
      ],
    ),
    { name: 'item2', at: [0, SKY], size: [240, 240] },
    thing('ground', [0, -395], { draw: 'waves', fill: '#7fae8a', height: 6 }, [1400, 90]),
    thing('item1', [-190, -250], 'prince', 230),
  ],
  { bind: { bagArray: [node('item1'), node('item2')] } },
);
