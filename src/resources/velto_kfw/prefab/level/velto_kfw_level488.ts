/*
 * Draws a progress bar at 70% and a phone whose battery holds three matching cells, which the
 * player drags up to finish the bar. Bar and battery are built from the same cell helper, so a
 * moved cell looks at home in its new place.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level488 } from '../../../../levels/velto_kfw_level488.ts';

/**
 * Shared by the bar and the battery; at the 50-unit spacing used in both, a width of 44 leaves
 * gaps of 6.
 */
const CELL = [44, 84] as const;
const cell = (name: string, at: readonly [number, number]): NodeData =>
  thing(name, at, { draw: 'box', fill: '#57c27d', radius: 8 }, CELL);

/**
 * The first list gives names only, because those nodes stand in the second list, where the cells
 * must follow the phone, screen and battery to be drawn over them. The seven full cells run from
 * -225 to 75, so slots, also at 75, lies on the last one. Three more at the same spacing end at
 * 225, within the bar's right edge at 265.
 */
export default dropLevel(
  velto_kfw_level488,
  {
    ask: '完成进度条！',
    hint: '哪里有一样的格子？',
    answer: '把手机电池里的三格电，拖到进度条上。',
    praise: '进度满了，手机关机了。',
  },
  ['item1', 'item2', 'item3', 'item4'],
  [
    thing('item4', [0, 130], { draw: 'box', radius: 20 }, [530, 116]),
    ...Array.from({ length: 7 }, (_, i) => cell(`full${i}`, [-225 + i * 50, 130])),
    { name: 'slots', at: [75, 130] },
    group(
      'ballon',
      [75, 245],
      [thing('bubble', [0, 0], { draw: 'bubble', fill: YELLOW }, [150, 96]), text('percent', [0, 10], '70%', 42)],
    ),
    thing('phone', [0, -250], { draw: 'box', fill: '#4a4e69', radius: 34 }, [330, 270]),
    thing('screen', [0, -250], { draw: 'box', fill: '#e8f6ff', radius: 18 }, [290, 220]),
    thing('battery', [0, -264], { draw: 'box', radius: 14 }, [170, 116]),
    thing('tip', [92, -264], { draw: 'box', fill: '#3b2f2f', radius: 5 }, [16, 44]),
    cell('item1', [-50, -264]),
    cell('item2', [0, -264]),
    cell('item3', [50, -264]),
  ],
  { askY: 468 },
);
