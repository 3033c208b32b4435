import { prefab } from '../../../../engine/scene-data.ts';
import { velto_kfw_growthLineStudentGetShow } from '../../../../script/ui/panel/velto_kfw_growthLineStudentGetShow.ts';
import { keptGain } from './gain.ts';

export default prefab(
  keptGain('velto_kfw_growthLineStudentGetShow', velto_kfw_growthLineStudentGetShow, {
    heading: '恭喜获得',
    line: '快快回到首页，招募吧!',
  }),
);
