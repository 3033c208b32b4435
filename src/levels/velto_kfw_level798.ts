import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const ball = arc([0, 60], [165, 165], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '我想要一个水晶球。',
    hint: '底座有了，球呢？',
    answer: '在底座上画一个大圆球。',
    praise: '我看见了……你下一关也能过。',
  },
  {
    scene: [
      trace(
        'stand',
        [
          [-140, -110],
          [140, -110],
          [200, -230],
          [-200, -230],
        ],
        { fill: '#8b5a2b' },
      ),
      thing('witch', [-250, 250], 'woman-mage', 170),
      thing('star1', [240, 250], 'star', 60),
      thing('star2', [280, 150], 'star', 40),
    ],
    ways: [ball],
    done: [
      thing('newBall', [0, 60], { draw: 'circle', fill: ['#d9c8ff', '#8fb8ff'] }, 330),
      thing('light', [-60, 125], { draw: 'circle', fill: '#fff', stroke: null }, [70, 40], { rotation: -35 }),
      thing('heart', [0, 40], 'two-hearts', 130),
    ],
  },
);
