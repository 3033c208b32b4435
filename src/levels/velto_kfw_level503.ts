import { counterLevel, NumberLevel } from './forms/numbers.ts';
import { group, tap, thing } from './forms/scene.ts';

export class velto_kfw_level503 extends NumberLevel {
  protected readonly answer = 5;
}

export default counterLevel(
  velto_kfw_level503,
  {
    ask: '开枪后树上还有几只鸟？',
    hint: '看看手里是什么枪。',
    answer: '5 只。水枪不响，鸟还以为下雨了。',
    praise: '鸟：谢谢，刚好想洗澡。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        thing('tree', [-60, 150], 'deciduous-tree', 460, { click: tap('clickMusic') }),
        ...(
          [
            [-160, 270],
            [-40, 320],
            [60, 260],
            [-120, 160],
            [20, 170],
          ] as const
        ).map((at, i) => thing(`bird${i}`, at, 'bird', 84)),
        thing('gun', [250, 20], 'water-pistol', 150),
      ],
    ),
  ],
);
