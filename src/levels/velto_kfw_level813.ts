import { thing } from './forms/scene.ts';
import { arc, drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const dough = arc([0, -70], [210, 130], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮摊主摊一张煎饼果子。',
    hint: '先把面糊摊圆。',
    answer: '在铁板上画一个大大的圆饼。',
    praise: '加蛋加肠加你，十块。',
  },
  {
    scene: [
      thing('cook', [0, 250], 'woman-cook', 210),
      thing('pan', [0, -80], { draw: 'circle', fill: '#4a4e69' }, [580, 380]),
      thing('egg', [-250, -330], 'egg', 110),
      thing('sausage', [-110, -340], 'leafy-green', 110),
    ],
    ways: [dough],
    done: [
      thing('pancake', [0, -70], { draw: 'circle', fill: '#f6d38b' }, [440, 280]),
      thing('yolk', [-50, -60], 'cooking', 170),
      thing('leaf', [90, -80], 'leafy-green', 110),
    ],
  },
);
