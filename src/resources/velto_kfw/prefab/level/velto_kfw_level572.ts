import { CREAM, group, key, level, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level572 } from '../../../../levels/velto_kfw_level572.ts';

export default level(
  velto_kfw_level572,
  {
    ask: '分秒不差按出1秒即可过关！',
    hint: '心里默念：一，千，零，一。',
    answer: '按住按钮，表上一出现 01：00 就松手。',
    praise: '你这一秒，比食堂阿姨的手还稳。',
  },
  [
    thing('watch', [0, 290], 'stopwatch', 170),
    group(
      'display',
      [0, 90],
      [
        thing('frame', [0, 0], { draw: 'box', fill: CREAM }, [460, 200]),
        text('min', [-105, 0], '00', 120),
        text('colon', [0, 8], ':', 110),
        text('second', [105, 0], '00', 120),
      ],
      { size: [460, 200] },
    ),
    key('goBtn', [0, -210], '按住', null, [300, 150], YELLOW),
  ],
);
