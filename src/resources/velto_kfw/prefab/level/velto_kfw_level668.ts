import { node } from '../../../../engine/bindings.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level668 } from '../../../../levels/velto_kfw_level668.ts';

const plate = (name: string, x: number): NodeData =>
  thing(name, [x, 70], { draw: 'box', fill: '#6c6786', radius: 26 }, [80, 260]);

export default level(
  velto_kfw_level668,
  {
    ask: '帮他健身。',
    hint: '太重了，减一减。',
    answer: '把杠铃两头的铁片拖走，空杆谁都举得动。',
    praise: '健身的第一步：先骗过自己。',
  },
  [
    group(
      'layout',
      [0, 0],
      [
        thing('item3', [0, -110], 'man-bowing', [340, 380]),
        thing('item4', [0, 70], { draw: 'box', radius: 8, fill: '#b4acbc' }, [600, 30]),
        plate('item1', -230),
        plate('item2', 230),
      ],
    ),
  ],
  { bind: { bagArray: ['item1', 'item2', 'item3', 'item4'].map((name) => node(name)) } },
);
