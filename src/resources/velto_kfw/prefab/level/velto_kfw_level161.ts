/*
 * Dresses the shared car level with a boy and his glasses; the puzzle is to cover the stone with a
 * finger while driving.
 */
import { thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level161 } from '../../../../levels/velto_kfw_level161.ts';

export default carLevel(
  velto_kfw_level161,
  {
    ask: '小明高度近视，\n还想把车开到停车牌。',
    hint: '看不见的，就当没有。',
    answer: '出发后用手指捂住石头别松开，看不见就撞不着，直到停车。',
    praise: '危险动作，请勿模仿，先去配眼镜。',
  },
  [thing('boy', [-230, 150], 'boy', 190), thing('glasses', [0, 150], 'glasses', 150, { rotation: -14 })],
);
