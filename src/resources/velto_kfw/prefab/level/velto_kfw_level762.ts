import { BLUE, level, tap, thing, withVideo } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level762 } from '../../../../levels/velto_kfw_level762.ts';

export default level(
  velto_kfw_level762,
  {
    ask: '帮小船绕过礁石。',
    hint: '绕不过去，就从上面过。',
    answer: '两根手指在海面上撑开，海水涨起来，小船就漂过去了。',
    praise: '水涨船高，说的就是你。',
  },
  [
    thing('stock', [120, -50], 'rock', 270, { click: tap('onBtn', 1) }),
    thing('boat', [-230, 0], 'sailboat', 190),
    thing('sea', [0, -400], { draw: 'waves', fill: BLUE, height: 16 }, [760, 330], { anchor: [0.5, 0] }),
    thing(
      'redBtn',
      [265, 270],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#b8c4cf', radius: 18 }, size: [150, 130] },
          { look: { draw: 'circle', fill: '#e63946' }, size: [92, 92] },
        ],
      },
      [150, 130],
      withVideo,
    ),
  ],
);
