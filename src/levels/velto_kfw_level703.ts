import { counterLevel, NumberLevel } from './forms/numbers.ts';
import { tap, thing } from './forms/scene.ts';

export class velto_kfw_level703 extends NumberLevel {
  protected readonly answer = 0;
}

const BIRDS = [
  [-250, 150],
  [-170, 240],
  [-100, 130],
  [-60, 290],
  [20, 210],
  [60, 100],
  [110, 270],
  [170, 170],
] as const;

export default counterLevel(
  velto_kfw_level703,
  {
    ask: '树上8只鸟，老鹰抓走1只，\n树上还剩几只？',
    hint: '换成你，还敢待在树上吗？',
    answer: '0只：老鹰一来，剩下的全吓飞了。按“清零”，再按“确定”。',
    praise: '你比那七只鸟都冷静。',
  },
  [
    thing('tree', [-40, 110], 'deciduous-tree', 560),
    ...BIRDS.map((at, i) => thing(`bird${i}`, at, i % 2 ? 'bird' : 'baby-chick', 74, { click: tap('clickMusic') })),
    thing('eagle', [285, 320], 'eagle', 150, { click: tap('clickMusic') }),
  ],
);
