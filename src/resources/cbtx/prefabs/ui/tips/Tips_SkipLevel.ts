import { TipsView } from '../../../../../cbtx/game/tips/TipsView.ts';
import { prefab, press, use } from '../../../../../engine/scene-data.ts';
import { button, closeButton, GREEN, picture, ribbon, sheet, words, YELLOW } from '../../../../kit.ts';

export default prefab({
  name: 'Tips_SkipLevel',
  parts: [use(TipsView)],
  children: [
    sheet(
      'imgFrame',
      [580, 560],
      [
        ribbon('lbl1', [0, 272], '跳关', 420),
        words('lbl2', [0, 150], '消耗钥匙跳过此关', 40),
        words('lbl3', [-40, 60], '本次消耗：', 40),
        picture('key', [84, 60], 'key', 60),
        words('lblNum', [136, 60], '2', 46),
        button('btnOk1', [0, -60], '跳过此关', press(TipsView, 'onBtnOk1'), { fill: YELLOW, size: [320, 98] }),
        button('btnOk', [0, -184], '获得钥匙', press(TipsView, 'onBtnOk'), {
          fill: GREEN,
          size: [320, 98],
          children: [picture('imgOkVideo', [0, 0], 'own/video', 52, { z: -1 })],
        }),
        closeButton('btnClose', [278, 266], press(TipsView, 'onBtnClose')),
      ],
    ),
  ],
});
