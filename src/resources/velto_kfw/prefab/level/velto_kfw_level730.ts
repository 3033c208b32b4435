import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level730 } from '../../../../levels/velto_kfw_level730.ts';

export default dropLevel(
  velto_kfw_level730,
  {
    ask: '庄稼快旱死了，快救救它们！',
    hint: '一片云不下雨，两片呢？',
    answer: '把两片云都拖到庄稼上面，碰在一起就下雨了。',
    praise: '农民伯伯请你吃新米。',
  },
  [
    thing('item1', [-230, 300], 'cloud', 210),
    thing('item2', [40, 300], 'cloud', 210),
    thing('item3', [-230, -370], 'bucket', 110),
    thing('item4', [0, -370], 'pick', 110),
    thing('item5', [230, -370], 'umbrella', 110),
    thing('item6', [285, 130], 'sun-with-face', 150),
    thing('item7', [0, -110], 'own/rice-thirsty', 270),
  ],
  [
    thing('soil', [0, -250], { draw: 'box', fill: '#b5835a', radius: 20 }, [640, 110]),
    hidden(
      thing(
        'rain',
        [0, 20],
        {
          draw: 'layers',
          layers: [-140, -70, 0, 70, 140].map((x, i) => ({
            look: 'droplet',
            size: [46, 46],
            at: [x, i % 2 ? 40 : -30],
          })),
        },
        [360, 160],
        { z: 1 },
      ),
    ),
  ],
);
