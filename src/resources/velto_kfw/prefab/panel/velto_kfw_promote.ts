import { prefab, press } from '../../../../engine/scene-data.ts';
import { velto_kfw_promote } from '../../../../script/ui/panel/velto_kfw_promote.ts';
import * as kit from '../../../kit.ts';
import { gain } from './gain.ts';

const close = press(velto_kfw_promote, 'onCloseBtn');

export default prefab(
  gain('velto_kfw_promote', velto_kfw_promote, { heading: '恭喜升级', line: '脑袋又大了一圈，帽子该换了' }, close, [
    kit.button('okBtn', [0, -288], '确 定', close, { fill: kit.GREEN, size: [300, 100], letters: 44 }),
  ]),
);
