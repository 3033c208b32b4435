import { dropLevel } from '../../../../levels/forms/drop.ts';
import { BLUE, hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level729 } from '../../../../levels/velto_kfw_level729.ts';

export default dropLevel(
  velto_kfw_level729,
  {
    ask: '找出藏起来的爱心。',
    hint: '两只天鹅，脸对脸。',
    answer: '把一只天鹅拖到另一只面前，脖子中间就是爱心。',
    praise: '单身的你，成全了一对天鹅。',
  },
  [
    thing('item1', [-220, 150], 'swan', 210, { scale: [-1, 1] }),
    thing('item2', [220, -40], 'swan', 210),
    thing('item3', [-250, -320], 'bouquet', 130),
    thing('item4', [60, -330], 'balloon', 130),
    thing('item5', [250, -320], 'envelope', 130),
  ],
  [
    thing('lake', [0, 20], { draw: 'circle', fill: BLUE }, [720, 500]),
    hidden(thing('heart', [0, 0], 'red-heart', 90, { z: 1 })),
  ],
);
