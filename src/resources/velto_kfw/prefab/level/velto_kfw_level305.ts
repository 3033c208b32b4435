/*
 * Stacks ten balls into an upright pyramid that the player inverts by turning the phone over,
 * without moving a ball.
 */
import { ORANGE } from '../../../../engine/look/shapes.ts';
import { GREEN, group, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level305 } from '../../../../levels/velto_kfw_level305.ts';

/**
 * Row r holds r + 1 balls centred on x = 0: row 0 is one ball at [0, 220], and row 3 runs from
 * -195 to 195 at y = -125.
 */
const BALLS: [number, number][] = [0, 1, 2, 3].flatMap((row) =>
  Array.from({ length: row + 1 }, (_, i): [number, number] => [(i - row / 2) * 130, 220 - row * 115]),
);

export default level(
  velto_kfw_level305,
  {
    ask: '最小步数生成倒金字塔。',
    hint: '零步也算步数。',
    answer: '一个球也别动，把手机倒过来拿，金字塔就倒了。',
    praise: '法老看了想掀棺材板。',
  },
  [
    group(
      'ballRoot',
      [0, 0],
      BALLS.map((at, i) => thing(`ball${i}`, at, { draw: 'circle', fill: i % 2 ? YELLOW : ORANGE }, 112)),
    ),
    text('count', [0, -240], '移动步数：0'),
    key('okBtn', [0, -350], '确定', tap('onBtn', 1), [240, 96], GREEN),
  ],
);
