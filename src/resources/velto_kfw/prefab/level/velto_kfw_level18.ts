/*
 * Offers seven draggable digits and a frame for the largest number. The trick is that two zeros
 * side by side read as ∞, so they are drawn differently from the rest.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { CREAM, draggable, GREEN, key, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level18 } from '../../../../levels/velto_kfw_level18.ts';

/**
 * The index is a name and not the value: num1 shows 9.
 */
const digit = (i: number, at: readonly [number, number], words: string): NodeData =>
  thing(`num${i}`, at, { draw: 'text', lines: [words], size: 120 }, [110, 130], draggable);
/**
 * An unfilled circle takes the place of the text glyph, so that two of them form a clean ∞. These
 * are num2 and num6.
 */
const zero = (i: number, at: readonly [number, number]): NodeData =>
  thing(`num${i}`, at, { draw: 'circle', fill: null, line: 11 }, [96, 108], draggable);

export default level(
  velto_kfw_level18,
  {
    ask: '把数字拖进框里，拼出最大的数，\n再按确定。',
    hint: '最大的“数”，不一定是数字。',
    answer: '只把两个 0 肩并肩放进框里，就是无穷大 ∞。',
    praise: '两个零蛋抱在一起，天下无敌。',
  },
  [
    thing('frame', [0, 220], { draw: 'box', fill: CREAM, dash: [14, 14] }, [640, 230]),
    digit(1, [-240, 10], '9'),
    zero(2, [-80, 10]),
    digit(3, [80, 10], '5'),
    digit(4, [240, 10], '6'),
    digit(5, [-160, -150], '1'),
    zero(6, [0, -150]),
    digit(7, [160, -150], '3'),
    key('okBtn', [0, -320], '确定', tap('onOkBtn'), [240, 96], GREEN),
  ],
  { tick: [250, -310] },
);
