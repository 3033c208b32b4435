import { GREEN, key, level, tap, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level301 } from '../../../../levels/velto_kfw_level301.ts';

export default level(
  velto_kfw_level301,
  {
    ask: '点击跳过按钮5次。',
    hint: '“跳过”后面还有个“按钮”。',
    answer: '把盖在上面的“按钮”拖开，下面藏着“跳过按钮”，点它五下。',
    praise: '跳过？不存在的，你是点过。',
  },
  [
    key('skipBtn', [0, 40], '跳过按钮', tap('onBtn', 2), [400, 150], GREEN),
    key('okBtn', [0, 40], '按钮', null, [430, 180], YELLOW),
  ],
);
