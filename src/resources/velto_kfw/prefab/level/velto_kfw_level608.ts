/*
 * Asks for the digits of pi, with a copy button hidden until the number is held down.
 */
import { hidden, key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { typedLevel } from '../../../../levels/forms/typed.ts';
import { velto_kfw_level608 } from '../../../../levels/velto_kfw_level608.ts';

/**
 * Kept as a string because a JavaScript number holds only about 17 significant digits.
 */
const digits = '3.1415926535897932384626433832795028841971693993751058209749445923078164062862089986280348253421170679';

/**
 * The copy button's lower edge, 305, meets the panel's top edge.
 */
export default typedLevel(
  velto_kfw_level608,
  {
    ask: '请输入圆周率后100位！',
    hint: '手抄太累，按住它试试。',
    answer: '按住那串数字不放，会冒出“复制”，再到框里粘贴。',
    praise: '会背的是天才，会复制的是人才。',
  },
  [
    thing('pic', [0, 140], { draw: 'box', fill: '#fff' }, [620, 330], {
      children: [{ name: 'number', text: { text: digits, size: 42, width: 560 } }],
    }),
    hidden(key('copyBtn', [0, 350], '复制', tap('copyBtn'), [190, 90], YELLOW)),
  ],
);
