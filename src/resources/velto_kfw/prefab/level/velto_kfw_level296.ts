/*
 * Lays out a seesaw scene in which pressing the right end of a plank rolls a rock off the snail's
 * path. Floor, banks and pivot come first, with the plank, rock and snail painted over them.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level296 } from '../../../../levels/velto_kfw_level296.ts';

/**
 * The parts are fitted by number: the pivot's tip lies at -195 + 175 = -20, just under the plank's
 * lower edge at -16. The 440-wide plank fits the 460 gap between the banks.
 */
export default level(
  velto_kfw_level296,
  {
    ask: '石头挡路了，帮蜗牛过去！',
    hint: '给我一根杠杆……',
    answer: '按住木板右边往下压，石头就滚到右边去，蜗牛就能过了。',
    praise: '阿基米德：这块地球，我先不撬了。',
  },
  [
    thing('floor', [0, -380], { draw: 'box', fill: '#a8d98a', radius: 4 }, [760, 40]),
    thing('bank1', [-320, -205], { draw: 'box', fill: '#a8d98a', radius: 4 }, [180, 390]),
    thing('bank2', [320, -205], { draw: 'box', fill: '#a8d98a', radius: 4 }, [180, 390]),
    thing(
      'foot',
      [0, -195],
      {
        draw: 'polygon',
        fill: '#b8794a',
        points: [
          [0, 175],
          [90, -172],
          [-90, -172],
        ],
      },
      [200, 360],
    ),
    thing(
      'barRoot',
      [0, 0],
      { draw: 'layers', layers: [{ look: { draw: 'box', fill: '#d99a63', radius: 8 }, size: [440, 32] }] },
      [440, 110],
    ),
    thing('rock', [30, 96], 'rock', 180),
    thing('snail', [-290, 52], 'snail', 130, { scale: [-1, 1] }),
  ],
  { tick: [0, -300] },
);
