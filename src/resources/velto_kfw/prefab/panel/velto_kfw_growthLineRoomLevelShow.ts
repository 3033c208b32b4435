import { prefab } from '../../../../engine/scene-data.ts';
import { velto_kfw_growthLineRoomLevelShow } from '../../../../script/ui/panel/velto_kfw_growthLineRoomLevelShow.ts';
import { keptGain } from './gain.ts';

export default prefab(
  keptGain('velto_kfw_growthLineRoomLevelShow', velto_kfw_growthLineRoomLevelShow, {
    heading: '恭喜升级',
    line: '经过重重难关，解锁新学校!',
  }),
);
