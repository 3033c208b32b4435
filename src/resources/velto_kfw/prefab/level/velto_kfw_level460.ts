import { GREEN, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level460 } from '../../../../levels/velto_kfw_level460.ts';

export default level(
  velto_kfw_level460,
  {
    ask: '赶羊回家。',
    hint: '赶不动？让路往家那边斜。',
    answer: '怎么赶它都往回跑。把手机向右侧放倒，羊就滑回家了。',
    praise: '羊：我可不是被赶的，我是滑回来的。',
  },
  [
    thing('meadow', [0, -240], { draw: 'waves', fill: GREEN, height: 12 }, [1400, 300]),
    thing('barn', [265, 30], 'house-with-garden', 250),
    thing(
      'gate',
      [150, -90],
      {
        draw: 'path',
        view: [60, 150],
        d: 'M12 8V146M48 8V146M4 45H56M4 95H56',
        fill: null,
        stroke: '#a8743f',
        line: 12,
      },
      [60, 150],
    ),
    thing('sheep', [-90, -90], 'ewe', 170, { click: tap('clickMusic') }),
    thing('dog', [-290, -290], { draw: 'layers', layers: [{ look: 'guide-dog', size: [150, 150], flip: true }] }, 150),
  ],
);
