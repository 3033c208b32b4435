import { node } from '../../../../engine/bindings.ts';
import { group, level, startKey, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level427 } from '../../../../levels/velto_kfw_level427.ts';

export default level(
  velto_kfw_level427,
  {
    ask: '发射火箭。',
    hint: '按钮没接电，火箭要点火。',
    answer: '别按“开始”。把火苗拖到火箭屁股下面，点火！',
    praise: '宇航员：等等，我还没系安全带——',
  },
  [
    thing('ground', [0, -300], { draw: 'box', fill: '#c9b79c', radius: 8 }, [1400, 50]),
    group(
      'mountain',
      [0, -80],
      [
        thing(
          'hull',
          [0, 0],
          { draw: 'layers', layers: [{ look: 'own/rocket-cold', size: [380, 380], rotation: -45 }] },
          520,
        ),
      ],
      { size: [200, 380] },
    ),
    thing('moon', [270, 330], 'crescent-moon', 110),
    startKey('startBtn', [-200, -395], '开 始', tap('playBtnSound', 1), [230, 104]),
    thing('fire', [250, -215], 'fire', 140),
  ],
  { bind: { sunNode: node('fire'), mountainNode: [node('mountain')] } },
);
