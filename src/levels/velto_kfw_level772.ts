import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const roof = [
  [-215, 40],
  [0, 240],
  [215, 40],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把房子盖完整。',
    hint: '下雨了会漏。',
    answer: '在墙上画一个尖尖的屋顶。',
    praise: '封顶大吉，全款到账。',
  },
  {
    scene: [
      thing('wall', [0, -110], { draw: 'box', fill: '#ffe8c2', radius: 6 }, [360, 300]),
      thing('door', [-80, -170], { draw: 'box', fill: '#b5835a', radius: 10 }, [100, 180]),
      thing('window', [85, -80], { draw: 'box', fill: BLUE, radius: 6 }, [110, 110]),
    ],
    ways: [roof],
    done: [trace('newRoof', roof, { fill: '#e63946' })],
  },
);
