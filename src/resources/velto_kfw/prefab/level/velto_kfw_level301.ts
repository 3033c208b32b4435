/*
 * Stacks two keys so that the skip button lies hidden beneath a larger decoy.
 */
import { GREEN, key, level, tap, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level301 } from '../../../../levels/velto_kfw_level301.ts';

/**
 * The cover exceeds the lower key by 15 units per side and has no click of its own.
 */
export default level(
  velto_kfw_level301,
  {
    ask: '点击跳过按钮5次。',
    hint: '“跳过按钮”藏哪儿了？',
    answer: '把盖在上面的“按钮”拖开，下面藏着“跳过按钮”，点它五下。',
    praise: '想跳过？还不是老老实实点了五下。',
  },
  [
    key('skipBtn', [0, 40], '跳过按钮', tap('onBtn', 2), [400, 150], GREEN),
    key('okBtn', [0, 40], '按钮', null, [430, 180], YELLOW),
  ],
);
