import { meadow } from './forms/places.ts';
import { group, thing, YELLOW } from './forms/scene.ts';
import { room } from './forms/scenery.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';

const wood = { stroke: '#8b5a2b', line: 22 };
const wheel = { stroke: '#4f9ddb', line: 24 };
const fur = '#f4ab60';

export default drawLevel(
  {
    ask: '跑起来，小仓鼠！',
    hint: '跑轮只剩一小截了。',
    answer: '绕着仓鼠画一个大圆圈，把跑轮补完整。',
    praise: '日行八万步，还在原地。',
  },
  {
    scene: [
      room(-400, { wall: '#e1edf7' }),
      meadow(-330, YELLOW),
      ...[-1, 1].map((side) =>
        trace(
          `stand${side}`,
          [
            [side * 90, -206],
            [side * 150, -340],
          ],
          wood,
        ),
      ),
      trace('rest', arc([0, 5], [223, 223], 218, 322), wheel),
      group(
        'runner',
        [0, -62],
        [
          ...[-60, -20, 30, 70].map((x, i) =>
            trace(
              `leg${i}`,
              [
                [x, -70],
                [x - 22, -115],
              ],
              { stroke: '#e08f45', line: 24 },
            ),
          ),
          thing('tail', [-118, -20], { draw: 'circle', fill: fur, line: 4 }, 40),
          thing('body', [0, -20], { draw: 'circle', fill: fur, line: 4 }, [230, 140]),
          thing('hamster', [85, 35], 'hamster', 150),
        ],
      ),
    ],
    ways: [arc([0, 0], [205, 205]), arc([0, 5], [223, 223], -38, 218)],
    tick: [300, -155, 130],
    done: [trace('newWheel', arc([0, 5], [223, 223]), wheel)],
  },
);
