import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, rows, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level575 } from '../../../../levels/velto_kfw_level575.ts';

const places = rows(6, 2, [190, 175], 20);

export default dropLevel(
  velto_kfw_level575,
  {
    ask: '让小美快点上厕所！',
    hint: '三个一样的排成一列……',
    answer: '把同色衣服的人换成一列，三个连成一线就消掉了。',
    praise: '膀胱松了口气，手指立了大功。',
  },
  places.map((at, i) => group(`item${i + 1}`, at, [thing('pic', [0, 0], 'man-standing', 150)], { size: [150, 150] })),
  [
    thing('toilet', [-95, 335], 'toilet', 130),
    thing('girl', [-95, -320], 'girl', 140, {
      children: [
        thing('bubble', [235, 20], { draw: 'bubble', tail: 0.02 }, [270, 120]),
        text('said', [235, 31], '憋不住啦！', 40),
      ],
    }),
  ],
);
