/*
 * Completes an equation with the level number dragged from the top of the screen.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level628 } from '../../../../levels/velto_kfw_level628.ts';

/**
 * The total fits 64 alone: 1000 + 6450 = 7450. The empty slot lies between the plus sign and the
 * 50, at the same height.
 */
export default dropLevel(
  velto_kfw_level628,
  {
    ask: '如何让等式成立？',
    hint: '这是第几关？借来用用。',
    answer: '把屏幕最上面的关卡数字，拖到“50”前面。',
    praise: '有借有还，下一关的号码别再动了。',
  },
  [
    group('piece', [0, 600], [hidden(text('number', [0, 0], '64', 80))], { size: [150, 110] }),
    group('slot', [55, 130], [], { size: [170, 130] }),
  ],
  [
    thing('board', [0, 70], { draw: 'box' }, [640, 340], { click: tap('clickMusic') }),
    text('left', [-165, 130], '1000 +', 80),
    text('fifty', [205, 130], '50', 80),
    text('sum', [0, 0], '= 7450', 80),
  ],
);
