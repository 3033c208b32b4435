import { prefab, press } from '../../../../engine/scene-data.ts';
import { velto_kfw_growthLineRankUI } from '../../../../script/ui/panel/velto_kfw_growthLineRankUI.ts';
import * as kit from '../../../kit.ts';

/** Two columns of ten. */
const row = (i: number) => ({
  name: `rank${i + 1}`,
  at: [i < 10 ? -152 : 152, 330 - (i % 10) * 78] as const,
  size: [290, 68] as const,
  look: { draw: 'box', fill: '#fff', radius: 16, line: 4 } as const,
  children: [kit.words('level', [-102, 0], `${i + 1}`, 32, { ink: kit.ORANGE }), kit.words('name', [28, 0], '', 34)],
});

export default prefab(
  kit.panel('velto_kfw_growthRankUI', velto_kfw_growthLineRankUI, [
    kit.sheet('sheet', [670, 950], []),
    kit.ribbon('title', [0, 467], '我的成长', 420, kit.TEAL),
    ...Array.from({ length: 20 }, (_, i) => row(i)),
    {
      name: 'rankMark',
      size: [310, 86],
      children: [
        kit.picture('ring', [0, 0], { draw: 'box', fill: null, stroke: kit.RED, radius: 22, line: 7 }, [310, 86]),
      ],
    },
    kit.closeButton('btnClose', [312, 452], press(velto_kfw_growthLineRankUI, 'onColoseBtn')),
  ]),
);
