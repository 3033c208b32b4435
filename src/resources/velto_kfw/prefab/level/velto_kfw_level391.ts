/*
 * Asks whose phone this is, with the owner's name and picture placed inside the phone.
 */
import { phone } from '../../../../levels/forms/props.ts';
import { cards, group, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level391 } from '../../../../levels/velto_kfw_level391.ts';

/**
 * Each card is copied with its x kept and its y set to -290, below the phone. A card without `at`
 * falls back to x 0.
 */
export default level(
  velto_kfw_level391,
  {
    ask: '这是谁的手机？',
    hint: '看一眼锁屏不就知道了？',
    answer: '长按手机下面的圆按钮，屏幕亮了，是狗狗旺财的。',
    praise: '旺财：别翻购物车，里面全是骨头。',
  },
  [
    group(
      'held',
      [0, 130],
      phone([thing('wallpaper', [0, 70], 'dog-face', 240), text('owner', [0, -110], '旺财的手机', 50)]),
      { scale: 0.72 },
    ),
    ...cards(3, [
      ['item1', 'girl', 1, '小美'],
      ['item2', 'man', 1, '老王'],
      ['item3', 'boy', 1, '小明'],
    ]).map((card) => ({ ...card, at: [card.at?.[0] ?? 0, -290] as const })),
  ],
);
