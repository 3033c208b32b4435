/*
 * Offers a tent and a basket as false hiding places for a dog that belongs off the screen.
 */
import { draggable, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level20 } from '../../../../levels/velto_kfw_level20.ts';

/**
 * Listed last, the dog is drawn over both.
 */
export default level(
  velto_kfw_level20,
  {
    ask: '快把小狗藏起来，谁也看不见！',
    hint: '屋里都不安全，往外想。',
    answer: '把小狗拖出屏幕外面，这下谁也看不见了。',
    praise: '小狗：喂？外面有吃的吗？',
  },
  [
    thing('btn1', [190, 230], 'tent', 290),
    thing('btn3', [180, -270], 'basket', 280),
    thing('btn2', [-110, -20], 'dog', 290, draggable),
  ],
);
