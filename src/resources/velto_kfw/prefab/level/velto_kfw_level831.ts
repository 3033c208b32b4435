import { BLUE, group, hidden, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level831 } from '../../../../levels/velto_kfw_level831.ts';

export default level(
  velto_kfw_level831,
  {
    ask: '一拳打倒怪兽！',
    hint: '拳头太小，他总能躲开。',
    answer: '两根手指把拳头撑大，再点“出拳”。',
    praise: '沙包大的拳头，见过没有？',
  },
  [
    thing('monster', [220, -65], 'ogre', [150, 150], { click: tap('onBtn', 1) }),
    hidden(thing('bang', [150, 0], 'collision', 200, { z: 1 })),
    group(
      'fighter',
      [-230, 65],
      [
        thing('hero', [-20, 0], 'man-superhero', 190),
        thing('arm', [60, -10], { draw: 'box', fill: '#3f7fd0', radius: 8, line: 4 }, [70, 30], { anchor: [0, 0.5] }),
        thing('fist', [140, -10], 'right-facing-fist', 90),
        { name: 'fistTouch', at: [140, -10], size: [240, 240] },
      ],
    ),
    key('upBtn', [-250, -210], '上', tap('onUpBtn'), [120, 100], BLUE),
    key('downBtn', [-250, -330], '下', tap('onDownBtn'), [120, 100], BLUE),
    key('attackBtn', [180, -270], '出拳', tap('onAttackBtn'), [260, 130], YELLOW),
  ],
);
