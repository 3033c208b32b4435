import { prefab } from '../../../../engine/scene-data.ts';
import { velto_kfw_growthLineStudentGetShow } from '../../../../script/ui/panel/velto_kfw_growthLineStudentGetShow.ts';
import { keptGain } from './gain.ts';

export default prefab(
  keptGain('velto_kfw_growthLineStudentGetShow', velto_kfw_growthLineStudentGetShow, {
    heading: '恭喜获得',
    line: '新同学报到，快给他留个座!',
  }),
);
