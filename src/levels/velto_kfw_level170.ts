import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onShared } from './forms/host.ts';
import { OptionLevel } from './forms/options.ts';
import { cross, key, level, tap, thing, YELLOW } from './forms/scene.ts';
import { flash, invite, shareTip } from './forms/share.ts';

/** Pulled down by her legs or up by her head she grows, and so do her legs. */
export class velto_kfw_level170 extends OptionLevel {
  girlNode = node();
  tipNode = node();
  rightId = 9;

  override onLoad(): void {
    const { girlNode } = this;
    let head = false;
    girlNode.on('touch-start', ({ location }: TouchEvent) => {
      head = girlNode.toLocal(location).y > -170;
    });
    girlNode.on('touch-move', (event: TouchEvent) => {
      const { x, y } = event.delta;
      if (!this.only1) return;
      event.stopPropagation();
      const pull = head ? Math.abs(y) : -y;
      if (pull <= 0) return;
      girlNode.scaleY = Math.min(1, girlNode.scaleY + 0.003 * pull);
      girlNode.scaleX = Math.min(0.9, Math.max(0.4, girlNode.scaleX - 0.01 * x));
    });
    this.poll(0.05, () => {
      if (this.only1 && girlNode.scaleY >= 0.9) this.solve();
    });
    onShared(this, () => this.showTip());
  }

  override onBtn(event: TouchEvent, data: string): void {
    const cross = this.wrongNode[Number(data) - 1];
    if (cross && !this.btnState[Number(data) - 1]) {
      cross.position = this.node.toLocal(event.location);
    }
    super.onBtn(event, data);
  }

  onInvite(): void {
    const show = () => this.showTip();
    if (this.only1) invite(this, show, { failed: show });
  }

  showTip(): void {
    flash(this.tipNode);
  }
}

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
