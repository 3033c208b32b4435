/*
 * Builds a wall, a tap and a bucket for a puzzle about filling the bucket, solved by hitting the
 * tap instead of waiting for drops. The burst of water is already in the scene but hidden.
 */
import { group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { bucket, velto_kfw_level476 } from '../../../../levels/velto_kfw_level476.ts';

/**
 * Children of allFaucet are placed relative to it: stub at -175 lands at x -215 and spans -250 to
 * -180, so it runs 15 units into the wall, whose right edge is -235.
 */
export default level(
  velto_kfw_level476,
  {
    ask: '把水接满。',
    hint: '一滴一滴太慢，拍它！',
    answer: '滴水太慢了：连拍水龙头四下，它一爆，水桶马上就满。',
    praise: '物业：怎么又是你家的水管？',
  },
  [
    thing('wall', [-300, 120], { draw: 'box', fill: '#d9c6a0', radius: 6 }, [130, 560]),
    hidden(
      thing(
        'bigWater',
        [-35, -10],
        {
          draw: 'path',
          view: [300, 420],
          d: 'M0 10C120 -10 250 20 275 130L300 420H170L185 150C175 90 90 70 0 80Z',
          fill: '#5db8f5',
        },
        [310, 430],
      ),
    ),
    thing('water', [78, 40], 'droplet', 60),
    group(
      'allFaucet',
      [-40, 170],
      [
        thing('faucet', [0, 0], 'own/faucet', 340),
        thing('stub', [-175, 4], { draw: 'box', fill: '#a9b4ba', radius: 6 }, [70, 110]),
      ],
      { size: [360, 340] },
    ),
    thing('bucket', [80, -270], bucket(false), [250, 240], { click: tap('clickMusic') }),
  ],
);
