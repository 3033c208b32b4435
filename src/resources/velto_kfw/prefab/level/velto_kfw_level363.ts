/*
 * Shows five identical orangutans and a stone; the answer makes one of them different by hitting
 * it.
 */
import { hidden, level, rows, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level363 } from '../../../../levels/velto_kfw_level363.ts';

/**
 * Names run from orangutan1 because 1 is added to the index. The hidden stoneWithOrangutan draws
 * its animal at 190, the size of the other five, with the stone and dizzy mark over it.
 */
export default level(
  velto_kfw_level363,
  {
    ask: '找出与众不同的猩猩！',
    hint: '没有不同，就造一个不同。',
    answer: '五只一模一样。用石头砸一只，它就与众不同了。',
    praise: '它头上的包，是荣誉的象征。',
  },
  [
    ...rows(5, 3, [225, 240], 90).map((at, i) => thing(`orangutan${i + 1}`, at, 'orangutan', 190)),
    thing('stone', [0, -320], 'rock', 150),
    hidden(
      thing(
        'stoneWithOrangutan',
        [0, 0],
        {
          draw: 'layers',
          layers: [
            { look: 'orangutan', size: [190, 190] },
            { look: 'rock', size: [90, 90], at: [10, 70] },
            { look: 'dizzy', size: [80, 80], at: [-60, 60] },
          ],
        },
        190,
      ),
    ),
  ],
);
