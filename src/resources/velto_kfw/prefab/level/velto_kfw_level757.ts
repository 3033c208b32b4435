import { level, thing, withVideo } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level757 } from '../../../../levels/velto_kfw_level757.ts';

export default level(
  velto_kfw_level757,
  {
    ask: '把萝卜拔出来！',
    hint: '萝卜不动，那就动……',
    answer: '别拔萝卜，在泥土上往下一划，把地按下去。',
    praise: '给你一个支点，你能撬动菜地。',
  },
  [
    thing('sun', [250, 290], 'sun', 150),
    thing('radish', [0, -70], 'carrot', 330, { rotation: -45 }),
    thing('ground', [0, -260], { draw: 'waves', fill: '#b5835a', height: 12 }, [760, 330]),
    thing('man', [-250, 120], 'man-farmer', 190, withVideo),
  ],
);
