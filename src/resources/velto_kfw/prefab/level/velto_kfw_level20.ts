import { draggable, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level20 } from '../../../../levels/velto_kfw_level20.ts';

export default level(
  velto_kfw_level20,
  {
    ask: '快把小狗藏起来，谁也看不见！',
    hint: '屋里都不安全，往外想。',
    answer: '把小狗拖出屏幕外面，这下谁也看不见了。',
    praise: '小狗：喂？外面有吃的吗？',
  },
  [
    thing('btn1', [-220, 180], 'tent', 250),
    thing('btn3', [220, -200], 'basket', 250),
    thing('btn2', [-60, -40], 'dog', 270, draggable),
  ],
);
