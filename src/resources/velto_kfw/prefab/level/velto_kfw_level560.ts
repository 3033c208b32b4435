import { node } from '../../../../engine/bindings.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level560 } from '../../../../levels/velto_kfw_level560.ts';

const pole = (x: number): NodeData =>
  thing(`pole${x}`, [x, -40], { draw: 'box', radius: 6, fill: '#b8b2c4' }, [24, 360]);

export default level(
  velto_kfw_level560,
  {
    ask: '找到停车位。',
    hint: '左边的牌子，边角露馅了。',
    answer: '左边的牌子被贴住了，来回擦，露出底下的停车牌。',
    praise: '前面那位绕了三圈的，快回来！',
  },
  [
    thing('road', [0, -320], { draw: 'box', radius: 4, fill: '#9a97a5' }, [770, 200]),
    thing('car', [60, -250], 'automobile', 260),
    pole(-200),
    pole(210),
    group('item1', [-200, 190], [thing('sign', [0, 0], 'p-button', 200), thing('cover', [6, 6], 'no-entry', 204)], {
      size: [210, 210],
    }),
    thing('item2', [210, 190], 'no-entry', 204),
  ],
  { bind: { bagArray: [node('item1'), node('item2')] } },
);
