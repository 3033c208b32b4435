import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { host, onShared } from './forms/host.ts';
import { OptionLevel } from './forms/options.ts';
import { floor, shelf } from './forms/places.ts';
import { cross, key, level, tap, thing, YELLOW } from './forms/scene.ts';
import { flash, shareTip } from './forms/share.ts';

/** Pulled up or down she grows, and so do her legs. */
export class velto_kfw_level170 extends OptionLevel {
  girlNode = node();
  tipNode = node();
  rightId = 9;

  override onLoad(): void {
    const { girlNode } = this;
    girlNode.on('touch-move', (event: TouchEvent) => {
      const { x, y } = event.delta;
      if (!this.only1) return;
      event.stopPropagation();
      girlNode.scaleY = Math.min(1, girlNode.scaleY + 0.003 * Math.abs(y));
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
    if (this.only1) host.invite(show, { failed: show });
  }

  showTip(): void {
    flash(this.tipNode);
  }
}

export default level(
  velto_kfw_level170,
  {
    ask: '书架太高，她够不着书。\n给她一双两米长的腿！',
    hint: '腿不够长？拉一把。',
    answer: '按住她，一直往上拉，腿就长了。',
    praise: '腿长两米，裤子不好买。',
  },
  [
    floor(-290),
    shelf(200, 262, 270),
    ...(['blue-book', 'green-book', 'orange-book'] as const).map((book, i) =>
      thing(book, [120 + i * 80, 304], book, 90),
    ),
    thing('girl', [-40, -318], { draw: 'picture', name: 'woman-standing', stretch: true }, [460, 660], {
      anchor: [0.5, 0],
      scale: [0.9, 0.45],
    }),
    key('btn1', [-270, -60], '跳一跳', tap('onBtn', 1), [160, 110]),
    key('btn2', [270, -60], '踮踮脚', tap('onBtn', 2), [160, 110]),
    key('shareBtn', [0, -375], '叫朋友来帮忙', tap('onInvite'), [360, 96], YELLOW),
    shareTip([0, -240]),
    cross('wrong1', [-270, -60]),
    cross('wrong2', [270, -60]),
  ],
  { tick: [150, 80] },
);
