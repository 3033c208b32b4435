/*
 * Draws a phone whose screen tells the player to put down the real one; tapping the drawn phone
 * sends 1 to onBtn.
 */
import { phone } from '../../../../levels/forms/props.ts';
import { level, tap, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level318 } from '../../../../levels/velto_kfw_level318.ts';

export default level(
  velto_kfw_level318,
  {
    ask: '放下这台设备。',
    hint: '说的不是画里那台。',
    answer: '把你手里的手机屏幕朝上，平放到桌上。',
    praise: '放下手机，立地成佛。记得拿起来过下一关。',
  },
  phone([text('says', [0, 60], '不是我，\n是你手里\n那台！', 60)], { click: tap('onBtn', 1) }),
);
