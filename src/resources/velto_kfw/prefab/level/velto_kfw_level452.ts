import type { NodeData } from '../../../../engine/scene-data.ts';
import { GREEN, level, thing } from '../../../../levels/forms/scene.ts';
import { cheep, velto_kfw_level452 } from '../../../../levels/velto_kfw_level452.ts';

const bush = (i: number, x: number, y: number): NodeData =>
  thing(
    `bush${i}`,
    [x, y],
    { draw: 'layers', layers: [-60, 0, 60].map((at) => ({ look: 'herb', size: [170, 170], at: [at, 0] })) },
    [290, 170],
  );

export default level(
  velto_kfw_level452,
  {
    ask: '找到鸡妈妈。',
    hint: '宝宝一叫，妈妈就到。',
    answer: '把小鸡从草丛里拖到空地上，再连续快点它，叫妈妈过来。',
    praise: '鸡妈妈：谁欺负我家宝宝了？！',
  },
  [
    thing('meadow', [0, -255], { draw: 'waves', fill: GREEN, height: 12 }, [1400, 320]),
    thing('hen', [-500, 0], { draw: 'layers', layers: [{ look: 'own/hen', size: [300, 300], flip: true }] }, 300),
    thing('chick', [150, -100], cheep(0), 200),
    bush(1, -190, -190),
    bush(2, 160, -190),
    bush(3, -20, -320),
  ],
);
