/*
 * Puts a bar at y 40 between the girl at -250 and the apple at 280; the answer drags the bar aside
 * before tapping the apple.
 */
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level362 } from '../../../../levels/velto_kfw_level362.ts';

export default level(
  velto_kfw_level362,
  {
    ask: '吃到苹果。',
    hint: '路上有东西挡着。',
    answer: '先把中间的木条拖开，再点苹果，它会自己飞过来。',
    praise: '一天一苹果，难题远离我。',
  },
  [
    group('girl', [0, -250], [thing('face', [0, 0], 'girl', 260)], { size: [260, 260] }),
    thing('apple', [0, 280], 'red-apple', 180),
    thing('bar', [0, 40], { draw: 'box', radius: 6, fill: '#d9a066' }, [520, 60]),
  ],
);
