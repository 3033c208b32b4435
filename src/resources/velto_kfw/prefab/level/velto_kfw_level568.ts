import { hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level568 } from '../../../../levels/velto_kfw_level568.ts';

export default level(
  velto_kfw_level568,
  {
    ask: '找到压岁钱！',
    hint: '捏住钱包，别让它跑。',
    answer: '按住妈妈的钱包，再把手机向右侧放倒，钱就滑出来了。',
    praise: '妈妈：不是说好替你存着的吗？',
  },
  [
    thing('mother', [-190, 220], 'woman', 220),
    thing('words', [160, 265], { draw: 'bubble', tail: 0.02, fill: '#fff' }, [380, 150]),
    text('said', [160, 280], '压岁钱？早花完啦。', 38),
    thing('wanter', [-130, -120], 'yen-banknote', 190, { opacity: 0 }),
    hidden(
      thing(
        'hongbao2',
        [-130, -130],
        {
          draw: 'layers',
          layers: [
            { look: 'purse', size: [330, 290] },
            { look: 'own/hand', size: [130, 130], at: [40, -60] },
          ],
        },
        330,
      ),
    ),
    thing('hongbao1', [-130, -130], 'purse', 330),
  ],
);
