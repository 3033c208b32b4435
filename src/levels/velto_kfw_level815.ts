import { thing } from './forms/scene.ts';
import { drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const box = [
  [110, 90],
  [290, 90],
  [290, -190],
  [110, -190],
  [110, 90],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '天桥歌手想借个音箱，谁来赞助？',
    hint: '方方的，声音很大。',
    answer: '在歌手右边，画一个方方的音箱。',
    praise: '全桥的人，都跟着跑调了。',
  },
  {
    scene: [
      thing('bridge', [0, -270], { draw: 'box', fill: '#b9b3a9', radius: 8 }, [760, 120]),
      thing('singer', [-130, 10], 'man-singer', 340),
      thing('hat', [-250, -180], 'top-hat', 120, { rotation: 180 }),
      thing('note', [70, 270], 'musical-notes', 110),
    ],
    ways: [box],
    done: [
      thing('speaker', [200, -50], { draw: 'box', fill: '#4a4e69', radius: 16 }, [190, 290]),
      thing('cone1', [200, -110], { draw: 'circle', fill: '#b8c4cf' }, 130),
      thing('cone2', [200, 30], { draw: 'circle', fill: '#b8c4cf' }, 70),
    ],
  },
);
