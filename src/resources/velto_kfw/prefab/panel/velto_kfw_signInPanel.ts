import { type NodeData, prefab, press } from '../../../../engine/scene-data.ts';
import { velto_kfw_signInPanel } from '../../../../script/ui/panel/velto_kfw_signInPanel.ts';
import * as kit from '../../../kit.ts';

const DAYS = ['第一天', '第二天', '第三天', '第四天', '第五天'];

const day = (caption: string, i: number): NodeData => {
  const size = [170, 190] as const;
  return {
    name: `day${i + 1}`,
    at: i < 3 ? [(i - 1) * 192, 130] : [(i - 3.5) * 192, -82],
    size,
    look: { draw: 'box', fill: '#fff', radius: 20, line: 4 },
    children: [
      kit.picture('now', [0, 0], { draw: 'box', fill: '#ffe9ae', stroke: kit.ORANGE, radius: 20, line: 6 }, size),
      kit.words('dayName', [0, 64], caption, 30),
      kit.picture('key', [0, 0], 'key', 82),
      kit.words('count', [0, -66], i === 4 ? 'x2' : 'x1', 34, { ink: kit.ORANGE }),
      kit.picture('tick', [0, -4], { draw: 'tick' }, 120),
    ],
  };
};

const wide = { size: [320, 104] as const, letters: 44 };

export default prefab(
  kit.panel(
    'velto_kfw_signInPanel',
    velto_kfw_signInPanel,
    [
      kit.sheet('sheet', [650, 800], []),
      kit.ribbon('title', [0, 392], '每日签到', 420, kit.TEAL),
      kit.words('dayTip', [-120, 284], '', 36),
      kit.keyBar([192, 284], undefined, { name: 'signInKeyBar' }, 'signInKeys'),
      ...DAYS.map(day),
      kit.button('signBtn', [0, -296], '签 到', press(velto_kfw_signInPanel, 'onSignBtn'), {
        fill: kit.GREEN,
        ...wide,
      }),
      kit.button('doneBtn', [0, -296], '已签到', press(velto_kfw_signInPanel, 'onDoneBtn'), {
        fill: '#e4ddd3',
        ...wide,
      }),
      kit.closeButton('btnClose', [306, 382], press(velto_kfw_signInPanel, 'onCloseBtn')),
    ],
    {},
    [kit.picture('signInKey', [0, 0], 'key', 120, { hidden: true })],
  ),
);
