/*
 * Shows five sea animals to choose from, where the slowest is the one that never moves.
 */
import { hidden, optionLevel, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level5 } from '../../../../levels/velto_kfw_level5.ts';

/**
 * The number is handed to onBtn and tells the animals apart; the octopus, the answer, passes 5.
 */
const swimmer = (name: string, at: readonly [number, number], picture: string, data: number) =>
  thing(name, at, picture, 185, { click: tap('onBtn', data) });

/**
 * The hidden hand lies 50 units right of the octopus and 80 above it.
 */
export default optionLevel(
  velto_kfw_level5,
  {
    ask: '谁游得最慢？',
    hint: '有一位一直没动。',
    answer: '章鱼在原地发呆，一厘米也没游。',
    praise: '发呆也是一种本事！',
  },
  [
    swimmer('btn1', [-173, 235], 'tropical-fish', 1),
    swimmer('btn2', [243, 48], 'turtle', 2),
    swimmer('btn3', [-28, -153], 'shark', 3),
    swimmer('btn4', [183, -389], 'seal', 4),
    swimmer('btn5', [-230, -255], 'octopus', 5),
    hidden(thing('hand', [-180, -175], 'own/hand', 120)),
  ],
);
