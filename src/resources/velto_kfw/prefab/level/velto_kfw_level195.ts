/*
 * Prepares an air battle fought by poking the enemy planes with a finger.
 */
import { group, hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level195 } from '../../../../levels/velto_kfw_level195.ts';

/**
 * The empty sky group comes first, so its content lies below the rest. The shade blocks touches
 * behind the countdown text, which starts at 3.
 */
export default level(
  velto_kfw_level195,
  {
    ask: '敌机来袭！\n击落 10 架，保住你的飞机。',
    hint: '没子弹？你有手指。',
    answer: '飞机没装子弹！用手指直接戳敌机，戳掉 10 架就赢。',
    praise: '本机武器系统：食指一根。',
  },
  [
    group('sky', [0, 0], []),
    hidden(thing('enemy', [0, 470], 'small-airplane', 130, { rotation: 135 })),
    thing('plane', [0, -340], 'airplane', 150, { rotation: -45 }),
    hidden(text('score', [0, 468], '击败：0', 48)),
    thing('shade', [0, -80], { draw: 'box', fill: '#3b2f2f55', stroke: null, radius: 0 }, [750, 982], { blocks: true }),
    text('text', [0, 40], '3', 220),
  ],
);
