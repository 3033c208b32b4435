import { node } from '../../../../engine/bindings.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level641 } from '../../../../levels/velto_kfw_level641.ts';

const wall = (name: string, y: number, h: number): NodeData =>
  thing(name, [190, y], { draw: 'box', radius: 6, fill: '#b08968' }, [90, h]);

export default level(
  velto_kfw_level641,
  {
    ask: '巴士怎么通过间隙？',
    hint: '墙不让路，车可以让。',
    answer: '两根手指把巴士捏小，松手它就钻过去了。',
    praise: '缩骨功，公交集团内部绝学。',
  },
  [
    wall('up', 230, 300),
    wall('down', -200, 300),
    thing(
      'item2',
      [190, 15],
      { draw: 'path', view: [90, 20], d: 'M15 10H75', fill: null, dash: [8, 12], line: 3 },
      [90, 20],
      { click: tap('clickMusic', 1) },
    ),
    group(
      'bus',
      [-170, 15],
      [thing('pic', [0, 0], { draw: 'layers', layers: [{ look: 'bus', size: [300, 300], flip: true }] }, 300)],
      { size: [300, 230] },
    ),
  ],
  { bind: { bagArray: [node('bus')] } },
);
