import { CREAM, thing } from './forms/scene.ts';
import { arc, drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const steak = arc([0, -60], [150, 95], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '老板，来一份牛排！',
    hint: '盘子不能是空的。',
    answer: '在盘子中间，画一圈牛排。',
    praise: '七分熟，三分画功。',
  },
  {
    scene: [
      thing('customer', [-220, 270], 'man', 190),
      thing('plate', [0, -60], { draw: 'circle' }, [480, 360]),
      thing('rim', [0, -60], { draw: 'circle', fill: CREAM, line: 3 }, [390, 280]),
      thing('fork', [-300, -60], 'fork-and-knife', 130),
    ],
    ways: [steak],
    done: [thing('steak', [0, -60], 'cut-of-meat', 290)],
  },
);
