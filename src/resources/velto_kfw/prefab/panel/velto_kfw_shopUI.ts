import { prefab, press } from '../../../../engine/scene-data.ts';
import { velto_kfw_Shop } from '../../../../script/ui/panel/velto_kfw_Shop.ts';
import * as kit from '../../../kit.ts';

export default prefab(
  kit.panel('velto_kfw_shopUI', velto_kfw_Shop, [
    kit.sheet('sheet', [640, 640], []),
    kit.ribbon('title', [0, 312], '商 店', 360, kit.TEAL),
    kit.keyBar([0, 205], undefined, { name: 'shopKeyBar' }, 'shopKeys'),
    kit.rays('light', [0, 20], 330),
    kit.picture('key', [0, 30], 'key', 170),
    kit.words('offer', [70, -62], 'x1', 56, { ink: kit.ORANGE }),
    kit.button('lookBtn', [0, -196], '观看视频', press(velto_kfw_Shop, 'onPlayVideoBtn'), {
      video: true,
      fill: kit.GREEN,
      size: [340, 104],
      letters: 44,
    }),
    kit.closeButton('btnClose', [300, 302], press(velto_kfw_Shop, 'onCloseBtn')),
  ]),
);
