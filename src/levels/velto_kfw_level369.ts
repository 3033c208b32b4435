import { GREEN, tap, thing } from './forms/scene.ts';
import { TypedLevel, typedLevel } from './forms/typed.ts';

export class velto_kfw_level369 extends TypedLevel {
  protected readonly answers = ['前功尽弃', '前公尽弃'];
}

export default typedLevel(
  velto_kfw_level369,
  {
    ask: '前面 50 只公鸡全跑光了，\n打一个成语。',
    hint: '公鸡的“公”，听听谐音。',
    answer: '前面的公鸡全丢了，前“公”尽弃。写上“前功尽弃”，按“确定”。',
    praise: '公鸡全跑了，明早可以睡懒觉。',
  },
  [
    thing(
      'fish3',
      [0, 100],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#d9f1ff' }, size: [660, 430] },
          { look: 'man-farmer', size: [240, 240], at: [-200, -14] },
          { look: { draw: 'box', fill: GREEN, radius: 6 }, size: [656, 130], at: [0, -148] },
          { look: { draw: 'bubble', tail: 0.25 }, size: [290, 110], at: [-130, 150] },
          { look: { draw: 'text', lines: ['我的 50 只公鸡！'], size: 32 }, size: [280, 50], at: [-130, 162] },
          { look: 'dashing-away', size: [90, 90], at: [10, -70], flip: true },
          { look: 'rooster', size: [170, 170], at: [120, -40], flip: true },
          { look: 'rooster', size: [120, 120], at: [255, -50], flip: true },
        ],
      },
      [660, 430],
      { click: tap('onBtn', 1) },
    ),
  ],
);
