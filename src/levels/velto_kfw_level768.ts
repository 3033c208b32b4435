import { BLUE, thing } from './forms/scene.ts';
import { drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const board = [
  [-180, -150],
  [180, -150],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮小伙子冲浪。',
    hint: '他脚下缺点什么？',
    answer: '在他脚下画一条冲浪板。',
    praise: '浪里小白龙，就是他。',
  },
  {
    scene: [
      thing('sun', [240, 300], 'sun', 140),
      thing('sea', [0, -310], { draw: 'waves', fill: BLUE, height: 24 }, [760, 290]),
      thing('man', [0, -5], 'man-standing', 280),
    ],
    ways: [board],
    done: [thing('board', [0, -150], { draw: 'circle', fill: '#ff8fa3' }, [390, 50])],
  },
);
