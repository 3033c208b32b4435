import type { Layer } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level287 } from '../../../../levels/velto_kfw_level287.ts';

const GLASS = 'M14 4H86M22 4V160C22 204 78 204 78 160V4';
const liquid = (fill: string, d: string): Layer => ({
  look: { draw: 'path', d, view: [100, 200], fill, stroke: null },
  size: [270, 540],
});
const tube = (name: string, ...liquids: Layer[]): NodeData =>
  thing(
    name,
    [0, -20],
    {
      draw: 'layers',
      layers: [
        ...liquids,
        { look: { draw: 'path', d: GLASS, view: [100, 200], fill: 'rgba(255, 255, 255, 0.25)' }, size: [270, 540] },
      ],
    },
    [270, 540],
  );

export default level(
  velto_kfw_level287,
  {
    ask: '把试管里的两种颜色摇匀！',
    hint: '光会摇，就全洒了。',
    answer: '先用手指按住试管口，别松手，再摇手机。',
    praise: '化学老师：手指洗了吗？',
  },
  [
    hidden(
      thing(
        'water',
        [0, -300],
        {
          draw: 'path',
          d: 'M12 30C2 14 24 4 40 12C56 0 84 2 96 12C116 6 126 24 112 32C96 44 70 36 58 40C40 44 20 42 12 30Z',
          view: [124, 46],
          fill: '#b58be0',
        },
        [460, 150],
      ),
    ),
    tube(
      'unMixTube',
      liquid('#ff8fb0', 'M22 110V160C22 204 78 204 78 160V110Z'),
      liquid('#7fb8f5', 'M22 60H78V112H22Z'),
    ),
    hidden(tube('mixTube', liquid('#b58be0', 'M22 60V160C22 204 78 204 78 160V60Z'))),
    hidden(tube('emptyTube')),
    { name: 'touch', at: [0, 240], size: [260, 120] },
  ],
  { tick: [0, -60] },
);
