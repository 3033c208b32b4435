import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const canopy = arc([0, 120], [230, 190], 180, 0);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '救救飞行员！',
    hint: '从天上掉下来，要打开什么？',
    answer: '在他头顶画一道大大的弧，打开降落伞。',
    praise: '落地请五星好评。',
  },
  {
    scene: [
      trace(
        'rope1',
        [
          [-210, 115],
          [-25, -80],
        ],
        { line: 5 },
      ),
      trace(
        'rope2',
        [
          [210, 115],
          [25, -80],
        ],
        { line: 5 },
      ),
      trace(
        'rope3',
        [
          [0, 120],
          [0, -60],
        ],
        { line: 5 },
      ),
      thing('pilot', [0, -150], 'man-pilot', 210),
      thing('cloud1', [-250, -290], 'cloud', 150),
      thing('cloud2', [240, -200], 'cloud', 130),
    ],
    ways: [canopy],
    done: [
      trace('newCanopy', canopy, { fill: '#ff8a1f' }),
      trace(
        'panel',
        [
          [-70, 122],
          [-50, 270],
          [50, 270],
          [70, 122],
        ],
        { fill: '#fff' },
      ),
    ],
  },
);
