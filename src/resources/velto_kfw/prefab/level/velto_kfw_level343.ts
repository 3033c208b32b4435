/*
 * Locks a boy out of his house; the answer is the player's own key in the top left corner. The key
 * sends 2, the plant and window send 1.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level343 } from '../../../../levels/velto_kfw_level343.ts';

/**
 * The key sits at y = 590, well above the wall's top edge at 310.
 */
export default level(
  velto_kfw_level343,
  {
    ask: '小明回家忘带钥匙了，\n帮他把门打开。',
    hint: '你不是攒了好多钥匙吗？',
    answer: '点左上角你自己的那把钥匙，借他用用。',
    praise: '小明：要不你这把也让我配一个？',
  },
  [
    thing('wall', [70, -10], { draw: 'box', fill: '#ffd9c2', radius: 8 }, [520, 640]),
    thing('door', [100, -140], 'door', 440),
    thing('boy', [-250, -180], 'own/boy-standing', 300),
    thing('item1', [275, -270], 'potted-plant', 130, { click: tap('onBtn', 1) }),
    thing('item2', [200, 190], 'window', 150, { click: tap('onBtn', 1) }),
    thing('key', [-275, 590], 'key', 90, { click: tap('onBtn', 2) }),
  ],
);
