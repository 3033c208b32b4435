import { thing } from './forms/scene.ts';
import { arc, drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const face = arc([165, 40], [95, 115], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '镜子里的我长什么样？',
    hint: '你什么样，镜子就什么样。',
    answer: '在镜子里画一张圆圆的脸。',
    praise: '镜子说：今天也很好看。',
  },
  {
    scene: [
      thing('frame', [165, 20], { draw: 'box', fill: '#d9a066', radius: 130 }, [320, 460]),
      thing('glass', [165, 20], { draw: 'box', fill: '#dff3ff', radius: 110 }, [264, 400]),
      thing('girl', [-190, 0], 'girl', 270),
    ],
    ways: [face],
    done: [thing('image', [165, 40], 'girl', 240, { scale: [-1, 1] })],
  },
);
