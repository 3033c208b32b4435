/*
 * Puts a plain sum on a blackboard and takes the result from a keypad.
 */
import { keypadLevel } from '../../../../levels/forms/numbers.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level624 } from '../../../../levels/velto_kfw_level624.ts';

/**
 * The sum is only text, so changing it does not change the expected answer: 4 + 25 - 2 = 27.
 */
export default keypadLevel(
  velto_kfw_level624,
  {
    ask: '请计算下列等式：',
    hint: '这题没坑，真的。',
    answer: '27。先乘后加减：4+25-2。',
    praise: '(4+5)x(5-2) 也是 27，蒙对的别笑。',
  },
  [
    thing('board', [0, 170], { draw: 'box', fill: '#3f6b5c' }, [640, 330], { click: tap('clickMusic') }),
    { name: 'sum', at: [0, 170], text: { text: '4+5x5-2=？', size: 90, color: '#fff' } },
  ],
);
