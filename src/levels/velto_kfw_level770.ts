import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wheel = arc([190, -110], [125, 125], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把自行车修好，一起去郊游吧！',
    hint: '一个轮子骑不远。',
    answer: '在右边画一个圆圆的车轮。',
    praise: '坐稳了，后座是你的。',
  },
  {
    scene: [
      trace('wheel1', arc([-190, -110], [125, 125])),
      trace(
        'frame',
        [
          [-190, -110],
          [-90, 60],
          [110, 60],
          [-20, -110],
          [-190, -110],
        ],
        { stroke: '#e63946', line: 14 },
      ),
      trace(
        'fork',
        [
          [190, -110],
          [100, 130],
          [150, 150],
        ],
        { stroke: '#e63946', line: 14 },
      ),
      trace(
        'post',
        [
          [-20, -110],
          [-110, 110],
        ],
        { stroke: '#e63946', line: 14 },
      ),
      thing('saddle', [-112, 122], { draw: 'box', fill: '#3b2f2f', radius: 14 }, [100, 30]),
    ],
    ways: [wheel],
    done: [trace('wheel2', wheel)],
  },
);
