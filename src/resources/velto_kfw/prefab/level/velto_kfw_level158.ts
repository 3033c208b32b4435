/*
 * Adds a thunderstorm to the shared car level. Dragging the right cloud onto the left one is meant
 * to bring lightning that breaks the stone, so the bolt and the broken stone are laid out in
 * advance and start hidden.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { draggable, hidden, thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level158 } from '../../../../levels/velto_kfw_level158.ts';

/**
 * The fill sets how dark a cloud is; rest carries extras such as draggable, which cloud2 alone
 * receives.
 */
const cloud = (name: string, x: number, y: number, fill: string, rest: Partial<NodeData> = {}): NodeData =>
  thing(name, [x, y], { draw: 'picture', name: 'cloud', fill }, 230, rest);

/**
 * The marker, the bolt and the broken stone share x 77, so the strike falls in one column. The
 * bolt's own cloud is at 60 + 180 = 240, the marker's height.
 */
export default carLevel(
  velto_kfw_level158,
  {
    ask: '今天天气不好，\n把车开到对面的停车牌。',
    hint: '乌云也怕碰头。',
    answer: '把右边的乌云拖到左边那朵上，一道闪电劈碎石头，再出发。',
    praise: '石头只想躺平，天不答应。',
  },
  [
    { name: 'cloudmagic', at: [77, 240], size: [60, 60] },
    cloud('cloud1', 30, 240, '#8f99ad'),
    cloud('cloud2', 255, 130, '#78839a', draggable),
    hidden(
      thing(
        'magic',
        [77, 60],
        {
          draw: 'layers',
          layers: [
            { look: 'high-voltage', size: [280, 400], at: [0, -60] },
            { look: 'high-voltage', size: [210, 210], at: [-10, -130] },
            { look: { draw: 'picture', name: 'cloud', fill: '#5d667b' }, size: [330, 330], at: [0, 180] },
          ],
        },
        [340, 640],
      ),
    ),
    hidden(
      thing(
        'stongBroken',
        [77, -235],
        {
          draw: 'layers',
          layers: [
            { look: 'collision', size: [210, 210] },
            { look: 'own/stone-broken', size: [150, 150], at: [0, -5] },
          ],
        },
        210,
      ),
    ),
  ],
);
