/*
 * Offers a red envelope and a woman as two choices; the answer presses both at once.
 */
import { node } from '../../../../engine/bindings.ts';
import { level, option } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level421 } from '../../../../levels/velto_kfw_level421.ts';

/**
 * Both options pass `click` as undefined, and `bind` gives their nodes to `hand` as one array, so
 * the names must match.
 */
export default level(
  velto_kfw_level421,
  {
    ask: '选谁做女朋友？',
    hint: '小孩子才做选择。',
    answer: '成年人全都要：两根手指同时按住红包和姑娘。',
    praise: '丈母娘：这孩子，会过日子。',
  },
  [
    option('item1', [-180, 0], 'red-envelope', 0, '有钱', { size: [300, 340], pic: 200, click: undefined }),
    option('item2', [180, 0], 'woman-red-hair', 0, '有爱', { size: [300, 340], pic: 200, click: undefined }),
  ],
  { bind: { hand: ['item1', 'item2'].map((name) => node(name)) } },
);
