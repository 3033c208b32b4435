import { GREEN, thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const shell = arc([0, -130], [175, 150], 180, 0);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '老鹰来了，帮乌龟躲一躲！',
    hint: '乌龟的房子呢？',
    answer: '在乌龟背上画一个半圆的龟壳。',
    praise: '老鹰：硬菜，真的硬。',
  },
  {
    scene: [
      thing('eagle', [180, 270], 'eagle', 230),
      thing('grass', [0, -330], { draw: 'waves', fill: GREEN, height: 10 }, [760, 180]),
      thing('leg1', [-90, -205], { draw: 'box', fill: '#7ac74f', radius: 20 }, [66, 80]),
      thing('leg2', [90, -205], { draw: 'box', fill: '#7ac74f', radius: 20 }, [66, 80]),
      thing('body', [0, -155], { draw: 'box', fill: '#7ac74f', radius: 34 }, [350, 74]),
      thing('head', [-230, -90], { draw: 'circle', fill: '#7ac74f' }, 130),
      thing('eye', [-250, -75], { draw: 'circle', fill: '#3b2f2f' }, 22),
    ],
    ways: [shell],
    done: [
      trace('newShell', shell, { fill: '#2a9d8f' }),
      trace(
        'mark1',
        [
          [-60, -125],
          [-45, -20],
          [45, -20],
          [60, -125],
        ],
        { line: 5 },
      ),
    ],
  },
);
