import { prefab, press } from '../../../../engine/scene-data.ts';
import { treasure } from '../../../../script/ui/panel/treasure.ts';
import * as kit from '../../../kit.ts';

/** Part of the game scene, which shows it after some levels. */
export default prefab(
  kit.panel('treasurePanel', treasure, [
    kit.rays('treasureLight', [0, 70], 1000, 'rgba(255, 224, 130, 0.5)'),
    kit.ribbon('treasureTitle', [0, 380], '恭喜被礼包砸中', 540),
    kit.picture('treasureBox', [0, 90], 'wrapped-gift', 380),
    {
      name: 'treasureReward',
      at: [0, -160],
      size: [240, 100],
      look: { draw: 'box', radius: 46 },
      children: [
        kit.picture('rewardKey', [-48, 0], 'key', 74),
        kit.words('energy', [42, 0], 'x1', 54, { ink: kit.ORANGE }),
      ],
    },
    kit.button('treasureVideo', [0, -300], '获得奖励', press(treasure, 'getReward'), {
      video: true,
      fill: kit.GREEN,
      size: [360, 112],
      letters: 48,
    }),
    kit.button('giveUpBtn', [0, -436], '放弃', press(treasure, 'close'), { size: [200, 86] }),
  ]),
);
