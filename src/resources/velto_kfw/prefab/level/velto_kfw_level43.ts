import { TEAL } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { answer, answers, CREAM, hidden, level, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level43 } from '../../../../levels/velto_kfw_level43.ts';

const sheet = (name: string, turn: number, children: NodeData[]): NodeData =>
  thing(name, [0, -20], { draw: 'box', radius: 8, fill: turn ? CREAM : '#fff' }, [620, 700], {
    rotation: turn,
    children,
  });
const checkMark = (i: number) => hidden(thing(`checkMark${i}`, [0, 0], { draw: 'tick', color: TEAL }, 70));

export default level(
  velto_kfw_level43,
  {
    ask: '给这个游戏打个分吧！',
    hint: '这张不满意？换一张。',
    answer: '99 分也不够！把这张纸往左划走，下面藏着 100 分。',
    praise: '感谢满分好评，程序员哭出了声。',
  },
  [
    sheet('paper2', 3, [answer('btn7', [0, 0], '100 分！', 7, { size: [400, 170], fill: YELLOW }), checkMark(2)]),
    sheet('paper1', 0, [
      ...answers(
        2,
        [
          ['btn1', '0 分', 1],
          ['btn2', '30 分', 2],
          ['btn3', '60 分', 3],
          ['btn4', '80 分', 4],
          ['btn5', '90 分', 5],
          ['btn6', '99 分', 6],
        ],
        0,
        { size: [230, 130] },
      ),
      checkMark(1),
    ]),
  ],
  { tick: [0, -210] },
);
