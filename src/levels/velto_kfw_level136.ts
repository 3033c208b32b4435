import { node, nodes } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { host, onShared } from './forms/host.ts';
import { OptionLevel } from './forms/options.ts';
import { answers, key, optionLevel, tap, YELLOW } from './forms/scene.ts';
import { flash, shareTip } from './forms/share.ts';

/** The ill sentence is the one in which somebody is ill. */
export class velto_kfw_level136 extends OptionLevel {
  tipNode = node();
  shareBtn = nodes();
  rightId = 9;

  override onLoad(): void {
    onShared(this, () => this.showTip());
    for (const button of this.shareBtn) button.active = false;
  }

  override onBtn(event: TouchEvent, data: string): void {
    const cross = this.wrongNode[Number(data) - 1];
    if (cross && !this.btnState[Number(data) - 1]) cross.position = this.node.toLocal(event.location);
    super.onBtn(event, data);
  }

  onInvite(): void {
    const show = () => this.showTip();
    if (this.only1) host.invite(show, { failed: show });
  }

  private showTip(): void {
    flash(this.tipNode);
  }
}

const share = (i: number, x: number) => key(`shareBtn${i}`, [x, -370], '叫好友来', tap('onInvite'), [250, 96], YELLOW);

export default optionLevel(
  velto_kfw_level136,
  {
    ask: '哪句话生病了？',
    hint: '哪一句，该量量体温？',
    answer: '点“小明发烧了”那一句。别的只是语法不通，没有病。',
    praise: '语文老师扶着墙，也快病了。',
  },
  [
    ...answers(
      1,
      [
        ['btn1', '苹果把妈妈吃了。', 1],
        ['btn2', '太阳从西边升起来了。', 2],
        ['btn9', '小明发烧了，咳个不停。', 9],
        ['btn3', '我背着书包出门了我。', 3],
        ['btn4', '昨天我明天去公园。', 4],
      ],
      30,
      { size: [620, 116] },
    ),
    share(1, -150),
    share(2, 150),
    shareTip([0, -380]),
  ],
  { ring: true },
);
