import { BoxCollider } from '../../../../engine/colliders.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level670 } from '../../../../levels/velto_kfw_level670.ts';

const cat = (name: string, x: number, tag: number, flip: boolean): NodeData =>
  thing(name, [x, -70], { draw: 'layers', layers: [{ look: 'cat', size: [230, 230], flip }] }, 230, {
    parts: [use(BoxCollider, { tag, width: 170, height: 200 })],
  });
const food = (name: string, x: number, look: string): NodeData =>
  thing(name, [x, -110], look, 140, { parts: [use(BoxCollider, { width: 90, height: 110 })] });

export default level(
  velto_kfw_level670,
  {
    ask: '从左到右喂食。',
    hint: '地球是圆的，屏幕也是。',
    answer: '把猫往右拖出屏幕，它会从左边回来，再一路向右吃。',
    praise: '绕地球一圈，就为口吃的。',
  },
  [
    thing('ground', [0, -435], { draw: 'waves', fill: '#cdeecb', height: 8 }, [800, 530]),
    text('left', [-290, 250], '左', 76),
    thing(
      'way',
      [0, 250],
      { draw: 'path', view: [400, 40], d: 'M5 20L390 20M366 5L394 20L366 35', fill: null },
      [420, 44],
    ),
    text('right1', [290, 250], '右', 76),
    cat('item1', 240, 1, false),
    hidden(cat('item2', 0, 2, true)),
    food('item3', -190, 'fish'),
    food('item4', -10, 'glass-of-milk'),
  ],
);
