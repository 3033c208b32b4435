import type { ClickData, NodeData } from '../../../../engine/scene-data.ts';
import { answer, GREEN, hidden, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level209 } from '../../../../levels/velto_kfw_level209.ts';

const TABS = ['坑爹题目', '吐血题目', '奇葩题目', '小学生题目'];
const tab = (i: number, fill: string, click?: ClickData): NodeData =>
  answer(`tabBtn${i + 1}`, [-264 + (i % 4) * 176, 330], TABS[i % 4], 0, { size: [170, 92], fill, click });

export default level(
  velto_kfw_level209,
  {
    ask: '存一张题目，考考朋友！',
    hint: '不存也行，等等就好。',
    answer: '存一张图片考朋友，或者等一会儿，点“下一关”。',
    praise: '题存得越多，朋友剩得越少。',
  },
  [
    ...TABS.map((_, i) => tab(i, YELLOW)),
    ...TABS.map((_, i) => tab(i + 4, '#fff', tap('onTabBtn', i + 1))),
    thing('frame', [0, 120], { draw: 'box', fill: '#fff' }, [520, 300], {
      children: TABS.map((_, i) => ({ name: `image${i + 1}`, text: { text: '', size: 42, width: 440 } })),
    }),
    key('lastBtn', [-315, 120], '‹', tap('onPageBtn', 1), [80, 110]),
    key('nextBtn', [315, 120], '›', tap('onPageBtn', 2), [80, 110]),
    text('content', [0, -95], '', 34),
    key('btn1', [-170, -300], '保存图片', tap('onSaveImageBtn'), [290, 130], GREEN),
    hidden(key('btn2', [170, -300], '保存中……', null, [290, 130])),
    hidden(
      thing('btn3', [170, -300], { draw: 'box', fill: YELLOW }, [290, 130], {
        click: tap('onNextBtn'),
        children: [text('text', [0, 0], '非常感谢\n下一关', 40)],
      }),
    ),
    hidden({ name: 'btn2Mask', at: [170, -300], size: [290, 130], blocks: true }),
  ],
);
