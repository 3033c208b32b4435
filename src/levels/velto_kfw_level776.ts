import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const head = arc([110, 105], [90, 90], -90, 270);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '画出双头怪兽。',
    hint: '数一数，它有几个头？',
    answer: '在右边再画一个圆圆的头。',
    praise: '两个头，点外卖又要吵架了。',
  },
  {
    scene: [
      thing('body', [0, -130], { draw: 'circle', fill: '#7ac74f' }, [340, 320]),
      thing('head1', [-110, 105], { draw: 'circle', fill: '#7ac74f' }, 190),
      thing('eye1', [-110, 125], { draw: 'circle' }, 70),
      thing('pupil1', [-105, 123], { draw: 'circle', fill: '#3b2f2f' }, 28),
      trace('mouth1', arc([-110, 70], [40, 22], 200, 340)),
      thing('foot1', [-80, -290], { draw: 'box', fill: '#5aa335', radius: 20 }, [90, 50]),
      thing('foot2', [80, -290], { draw: 'box', fill: '#5aa335', radius: 20 }, [90, 50]),
    ],
    ways: [head],
    done: [
      thing('head2', [110, 105], { draw: 'circle', fill: '#7ac74f' }, 190),
      thing('eye2', [110, 125], { draw: 'circle' }, 70),
      thing('pupil2', [105, 123], { draw: 'circle', fill: '#3b2f2f' }, 28),
      trace('mouth2', arc([110, 50], [40, 22], 20, 160)),
    ],
  },
);
