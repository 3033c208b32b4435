import { BLUE, thing } from './forms/scene.ts';
import { arc, drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const leaf = arc([0, -150], [200, 60], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮青蛙待在水面上。',
    hint: '青蛙的沙发是什么？',
    answer: '在青蛙身下，画一片扁圆的荷叶。',
    praise: '呱！这床是水床。',
  },
  {
    scene: [
      thing('pond', [0, -290], { draw: 'waves', fill: BLUE, height: 14 }, [760, 290]),
      thing('frog', [0, -20], 'frog', 230),
      thing('lotus', [260, -130], 'lotus', 130),
    ],
    ways: [leaf],
    done: [thing('pad', [0, -150], { draw: 'circle', fill: '#57c27d' }, [420, 130])],
  },
);
