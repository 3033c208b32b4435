/*
 * Sets a crow beside a big stone, which the answer breaks by dropping it twice.
 */
import { GREEN, group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level374 } from '../../../../levels/velto_kfw_level374.ts';

/**
 * smallStone starts hidden 10 below the big stone's centre. Its group is at [0, 0], so its
 * coordinates are also scene coordinates.
 */
export default level(
  velto_kfw_level374,
  {
    ask: '乌鸦想喝水！',
    hint: '小石子都在大石头里。',
    answer: '把大石头举起来摔两次，碎成小石子，再拖进瓶子里。',
    praise: '写进课文的话，记得提我一句。',
  },
  [
    thing('ground', [0, -300], { draw: 'box', fill: GREEN, radius: 8 }, [760, 60]),
    thing('water', [60, -135], 'rock', [190, 270]),
    thing('bird', [255, -156], 'own/crow', 215, { click: tap('onBtn', 1) }),
    thing('stone', [-220, -180], 'rock', 230),
    group('content', [0, 0], [hidden(thing('smallStone', [-220, -190], 'rock', 84))]),
  ],
);
