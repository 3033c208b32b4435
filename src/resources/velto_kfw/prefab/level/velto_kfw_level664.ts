import { node } from '../../../../engine/bindings.ts';
import type { Shape } from '../../../../engine/look/shapes.ts';
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level664 } from '../../../../levels/velto_kfw_level664.ts';

const button = (fill: string, shade: string): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: shade }, size: [300, 250], at: [0, -22] },
    { look: { draw: 'circle', fill }, size: [300, 250], at: [0, 14] },
  ],
});

export default level(
  velto_kfw_level664,
  {
    ask: '按蓝色按钮6次！',
    hint: '红的不能按，可以挪。',
    answer: '按两下会冒出红按钮，把它拖开，接着按蓝的。',
    praise: '手速很快，刹车也很灵。',
  },
  [
    thing('base', [0, 20], { draw: 'box', fill: '#e8dcc3' }, [430, 390]),
    thing('item4', [0, 30], button('#4ab5f5', '#2b7fb8'), [310, 300], { click: tap('clickBtn') }),
    hidden(thing('item1', [0, 30], button('#f0524f', '#a82c34'), [310, 300])),
  ],
  { bind: { bagArray: [node('item1')] } },
);
