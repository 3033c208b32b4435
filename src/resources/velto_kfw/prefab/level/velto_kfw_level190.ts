/*
 * Buries a remote control under a pile of things on a desk, with a television above that exists in
 * two states, off and on. Both are drawn by one function, so the swap changes only what is on the
 * screen.
 */
import { type Layer, RED, type Shape } from '../../../../engine/look/shapes.ts';
import { cross, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level190 } from '../../../../levels/velto_kfw_level190.ts';

/**
 * The show layers come last and are painted over the screen; an empty list gives the dark set.
 */
const tv = (screen: string, show: Layer[]): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 4, fill: '#8d84a0' }, size: [30, 60], at: [0, -125] },
    { look: { draw: 'box', radius: 8, fill: '#8d84a0' }, size: [190, 22], at: [0, -150] },
    { look: { draw: 'box', radius: 18, fill: '#4a4358' }, size: [470, 280], at: [0, 20] },
    { look: { draw: 'box', radius: 8, fill: screen, line: 4 }, size: [430, 240], at: [0, 20] },
    ...show,
  ],
});
/**
 * The nested loops make three rows of two buttons below the red one.
 */
const REMOTE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 16, fill: '#4a4358' }, size: [60, 150] },
    { look: { draw: 'circle', fill: RED, line: 3 }, size: [26, 26], at: [0, 48] },
    ...[12, -14, -40].flatMap((y) =>
      [-12, 12].map(
        (x) => ({ look: { draw: 'circle', fill: '#fff', stroke: null }, size: [13, 13], at: [x, y] }) as const,
      ),
    ),
  ],
};

/**
 * List order is pile order: the remote lies lowest and drag1 on top, so the numbers follow the
 * order of removal. Sizes grow from 210 to 330 to cover what is below. The hidden shade spans 750
 * by 1334 and blocks touches once shown.
 */
export default level(
  velto_kfw_level190,
  {
    ask: '小机灵藏起了遥控器，\n快打开电视！',
    hint: '桌上这堆东西，谁收拾？',
    answer: '把桌上的东西一样样拖走扔掉，遥控器就在最底下。',
    praise: '电视开了，妈妈也回来了。',
  },
  [
    thing('tv', [0, 220], tv('#2b2638', []), [480, 330], { click: tap('onBtn', 1) }),
    hidden(
      thing(
        'tv1',
        [0, 220],
        tv('#9bdcff', [
          { look: 'rainbow', size: [190, 190], at: [-90, 20] },
          { look: 'man-dancing', size: [190, 190], at: [90, 20] },
        ]),
        [480, 330],
      ),
    ),
    thing('shelf', [0, 42], { draw: 'box', radius: 8, fill: '#c98b56' }, [600, 38]),
    thing('desk', [0, -345], { draw: 'box', radius: 10, fill: '#c98b56' }, [660, 150]),
    thing('control', [-10, -280], REMOTE, [70, 160], { rotation: 90, click: tap('onBtn', 5) }),
    thing('drag4', [-10, -270], 'orange-book', 210),
    thing('drag3', [-10, -265], 'notebook-with-decorative-cover', 240, { rotation: 8 }),
    thing('drag2', [-5, -255], 'briefcase', 290),
    thing('drag1', [0, -240], 'package', 330),
    hidden({ name: 'shade', size: [750, 1334], blocks: true }),
    cross('wrong1', [0, 240]),
  ],
  { tick: [0, -130] },
);
