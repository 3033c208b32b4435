/*
 * Poses a photo puzzle solved by pulling the woman's picture downwards, with two beauty buttons as
 * decoys and an invite button below.
 */
import { cross, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { shareTip } from '../../../../levels/forms/share.ts';
import { velto_kfw_level170 } from '../../../../levels/velto_kfw_level170.ts';

/**
 * The anchor at the top edge holds her head at y 350 while the height grows downwards. At scale
 * 0.45 the 660-high picture ends at 53; at full scale it would end at -310, near the frame's lower
 * edge.
 */
export default level(
  velto_kfw_level170,
  {
    ask: '帮美女拍出两米大长腿！',
    hint: '修图，就是这么朴实。',
    answer: '按住美女，一直往下拉，腿就拉长了。',
    praise: '腿长两米，裤子不好买。',
  },
  [
    thing('frame', [0, 40], { draw: 'box', radius: 30, fill: '#dff1ff' }, [440, 690]),
    thing('girl', [0, 350], { draw: 'picture', name: 'woman-standing', stretch: true }, [460, 660], {
      anchor: [0.5, 1],
      scale: [0.9, 0.45],
    }),
    key('btn1', [-290, 140], '美颜', tap('onBtn', 1), [120, 110]),
    key('btn2', [290, 140], '踮脚', tap('onBtn', 2), [120, 110]),
    key('shareBtn', [0, -375], '叫朋友来帮忙', tap('onInvite'), [360, 96], YELLOW),
    shareTip([0, -240]),
    cross('wrong1', [-280, 140]),
    cross('wrong2', [280, 140]),
  ],
);
