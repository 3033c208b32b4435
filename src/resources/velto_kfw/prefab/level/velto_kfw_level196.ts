/*
 * Asks for the first step in cooking rice, where the rice is the word 米 in the question itself.
 * The question is therefore a list, with a draggable node between two strings.
 */
import { draggable, INK, level, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level196 } from '../../../../levels/velto_kfw_level196.ts';

/**
 * The cooker and the plug report taps as 1 and 2; the socket has no handler.
 */
export default level(
  velto_kfw_level196,
  {
    ask: ['煮', word('rice', '米', draggable), '饭，第一步先做什么？'],
    hint: '米在哪儿？',
    answer: '先放米！把题目里的“米”拖进电饭锅。',
    praise: '生米煮成熟饭，就差一把葱。',
  },
  [
    thing('table', [0, -218], { draw: 'box', fill: '#d99a63', radius: 10 }, [680, 46]),
    thing('cooker', [-110, -30], 'own/rice-cooker', 400, { click: tap('onBtn', 1) }),
    thing('wire', [205, -128], 'electric-plug', 150, { click: tap('onBtn', 2) }),
    thing(
      'socket',
      [270, 150],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 18 }, size: [120, 120] },
          { look: { draw: 'box', radius: 4, fill: INK }, size: [12, 34], at: [-20, 0] },
          { look: { draw: 'box', radius: 4, fill: INK }, size: [12, 34], at: [20, 0] },
        ],
      },
      120,
    ),
  ],
);
