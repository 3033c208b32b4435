/*
 * Sets a drumming task in which the counter can't be relied on.
 */
import { CREAM, GREEN, hidden, key, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level718 } from '../../../../levels/velto_kfw_level718.ts';

/**
 * The display leaves out 6, so the tenth beat shows 11. The flash is listed before the drum and is
 * wider, 520 against 330, so it shows around the rim.
 */
export default level(
  velto_kfw_level718,
  {
    ask: '敲10下鼓，不多不少。',
    hint: '别信它，自己数。',
    answer: '计数器会跳过 6，心里数到 10 下，显示 11 时点确定。',
    praise: '数你最靠谱，机器都比不过。',
  },
  [
    thing('board', [0, 290], { draw: 'box', fill: CREAM }, [220, 130]),
    text('count', [0, 290], '0', 90),
    hidden(thing('flash', [0, 0], 'collision', 520)),
    thing('drum', [0, 0], 'drum', 330, { click: tap('clickBtn') }),
    key('okBtn', [0, -310], '确定', tap('onBtn', 2), [260, 110], GREEN),
  ],
);
