import { counterLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { board } from './forms/places.ts';
import { since, tap, text, thing } from './forms/scene.ts';

export class velto_kfw_level104 extends ConfirmLevel {
  answer = 10;
}

const tips = [0, 2, 4, 1, 3].map((i): [number, number] => {
  const turn = (i * 2 * Math.PI) / 5;
  return [225 * Math.sin(turn), 225 * Math.cos(turn) - 20];
});

export default counterLevel(
  velto_kfw_level104,
  {
    ask: '这颗星星里，有几个三角形？',
    hint: '小的数完，还有大的。',
    answer: '五个角是五个小三角形，跨着中间还有五个大的。加到 10，按“确定”。',
    praise: '数到眼冒金星？再数数金星里有几个。',
  },
  [
    board(560, -445, { wall: '#dfe3f5' }),
    thing('img', [0, 110], { draw: 'polygon', points: tips, fill: null, line: 7 }, [480, 480], {
      click: tap('playFalseAction'),
    }),
    since(text('reason', [-20, -132], '小的 5 个，大的 5 个', 44)),
  ],
);
