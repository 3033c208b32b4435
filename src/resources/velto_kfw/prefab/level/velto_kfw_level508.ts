/*
 * Offers two bad drinks as options while the right answer, two cups of water, is hidden in the
 * wording of the question.
 */
import { findLevel, option, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level507 } from '../../../../levels/velto_kfw_level507.ts';

/**
 * The closing 'water' must match the name given to word in the prompt.
 */
export default findLevel(
  velto_kfw_level507,
  {
    ask: ['在沙漠非常渴，你有', word('water', '两杯水'), '，有一杯尿，一杯毒药，你会选择哪杯？'],
    hint: '你一共有几杯？',
    answer: '题目说了，你还有“两杯水”，喝水啊！',
    praise: '喝水不忘看题人。',
  },
  [
    thing('sand', [0, -300], { draw: 'waves', fill: '#f5d9a0', height: 10 }, [760, 240]),
    option('item1', [-185, 30], 'beer-mug', 1, '一杯尿', { size: [270, 260] }),
    option('item2', [185, 30], 'cup-with-straw', 1, '一杯毒药', { size: [270, 260] }),
  ],
  'water',
);
