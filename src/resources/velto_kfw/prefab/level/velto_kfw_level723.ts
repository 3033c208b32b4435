/*
 * Builds a scene where dragging the full moon off the screen turns a werewolf back into a man.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level723 } from '../../../../levels/velto_kfw_level723.ts';

/**
 * The day and night panels have the same place and size, and night comes second, so day stays
 * covered while night is shown. Garlic, torch and meat all make the same call with 1.
 */
export default level(
  velto_kfw_level723,
  {
    ask: '把狼人赶走！',
    hint: '他为什么会变身？',
    answer: '把满月拖出屏幕，狼人就变回普通人了。',
    praise: '狼人：抱歉，每个月总有那么几天。',
  },
  [
    thing('day', [0, 40], { draw: 'box', fill: '#cfeeff', radius: 30 }, [740, 660]),
    thing('night', [0, 40], { draw: 'box', fill: '#2b3a67', radius: 30 }, [740, 660]),
    thing('moon', [0, 240], 'full-moon', 190),
    thing('werewolf', [0, -110], 'wolf', 270),
    thing('item1', [-230, -370], 'garlic', 130, { click: tap('onBtn', 1) }),
    thing('item2', [0, -370], 'flashlight', 130, { click: tap('onBtn', 1) }),
    thing('item3', [230, -370], 'meat-on-bone', 130, { click: tap('onBtn', 1) }),
  ],
);
