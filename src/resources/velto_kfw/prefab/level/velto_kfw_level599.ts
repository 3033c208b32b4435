/*
 * Stages a hurdle race in which the bar has to be pulled down before the rabbit jumps. The
 * standing hurdle and a hidden fallen one are separate groups, so one can replace the other.
 */
import { group, hidden, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level599 } from '../../../../levels/velto_kfw_level599.ts';

/**
 * Shared by the standing and the fallen bar, so they look like the same piece.
 */
const WOOD = '#f4a261';
/**
 * Ground level, also used inside hurdle1, which works because that group sits at y 0.
 */
const GROUND = -97;

/**
 * The post is anchored at its bottom edge, so its feet stay on the ground if its height changes.
 * It is 167 tall from -97, so its top meets the bar's centre at 70; change one of these and the
 * others must follow.
 */
export default level(
  velto_kfw_level599,
  {
    ask: '森林运动大会，兔子参加百米跨栏，\n帮它跨过去！',
    hint: '腿短不怕，栏杆能商量。',
    answer: '先把栏杆往下拉，降低高度，再按“跳”。',
    praise: '裁判：谁把栏杆调成了幼儿园版？',
  },
  [
    thing('599-4', [-290, 18], 'evergreen-tree', 230),
    thing('item2', [250, 28], 'deciduous-tree', 250),
    thing('599-5', [-90, -24], 'evergreen-tree', 150),
    thing('track', [0, GROUND - 70], { draw: 'waves', fill: '#d98e73', height: 3 }, [1400, 150]),
    thing('599-1', [310, -30], 'chequered-flag', 130, { click: tap('clickMusic', 1) }),
    group(
      'hurdle1',
      [95, 0],
      [
        thing(
          'post',
          [0, GROUND],
          {
            draw: 'path',
            view: [150, 167],
            d: 'M20 2L20 162M130 2L130 162M4 162L40 162M110 162L146 162',
            fill: null,
            line: 12,
          },
          [150, 167],
          { anchor: [0.5, 0] },
        ),
        thing('bar', [0, 70], { draw: 'box', radius: 8, fill: WOOD }, [190, 40]),
      ],
      { size: [210, 230] },
    ),
    hidden(
      group(
        'hurdle2',
        [130, -75],
        [
          thing('legs', [30, -4], { draw: 'box', radius: 6, fill: '#3b2f2f' }, [150, 14]),
          thing('fallen', [0, 10], { draw: 'box', radius: 8, fill: WOOD }, [190, 40], { rotation: 12 }),
        ],
        { size: [210, 80] },
      ),
    ),
    thing('rabbit', [-285, -28], { draw: 'layers', layers: [{ look: 'rabbit', size: [150, 150], flip: true }] }, 150),
    key('item6', [0, -310], '跳', tap('clickBtn'), [220, 120], YELLOW),
  ],
);
