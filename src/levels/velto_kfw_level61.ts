import { node, nodes, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { storage } from '../engine/storage.ts';
import { fw } from '../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { ClassicLevel } from './forms/classic.ts';
import { invite, onShared } from './forms/share.ts';

/** What is shown once somebody was told, and the title of the share. */
const PEOPLE = [
  ['成功告诉你朋友，还有谁呢！', '我知道你就是我最好的朋友,不是吗？朋友'],
  ['成功告诉你同学，还有谁呢！', '一路走来，感谢一直有你陪伴。'],
  ['成功告诉你家人，还有谁呢！', '大家帮我转发一下可以吗,我才能过关。'],
  ['成功告诉你的他，还有谁呢！', '你是我生命中最后一个主角'],
  ['成功告诉你的她，还有谁呢！', '没什么特别的事，只想把最好给你。'],
  ['他们都是对你最好的人，懂得珍惜。', '我爱你们，我只想把最好的告诉你们呢。'],
] as const;
const GIVEN = 'velto_kfw_givenKey';

/** Solved once six people have been told of the game. */
export class velto_kfw_level61 extends ClassicLevel {
  tipNode = node();
  tipText = part(Label, 'tip/text');
  rightFlagNode = nodes('flag');
  count = PEOPLE.map(() => 0);
  /** The one who was asked last. */
  index = 0;
  protected override hints = [{ after: () => 0, event: 'game_tip3' }];

  override onLoad(): void {
    if (storage.get(GIVEN)) this.setTip('不会过关，可以看提示哦！');
    else {
      fw.lsd.keyCount.value++;
      storage.set(GIVEN, '1');
      this.setTip('已送你一把钥匙，要好好利用哦！');
    }
    onShared(this, () => this.told(this.index));
  }

  protected override tick(): void {
    if (this.only1 && this.count.every((told) => told)) this.solve();
  }

  onBtn(_event: unknown, data: string): void {
    if (!this.only1) return;
    const index = Number(data);
    this.index = index;
    invite(this, () => this.told(index), { title: PEOPLE[index - 1][1] });
  }

  private told(index: number): void {
    if (!index) return;
    this.rightFlagNode[index - 1].active = true;
    this.count[index - 1] = 1;
    this.setTip(PEOPLE[index - 1][0]);
  }

  private setTip(words: string): void {
    this.tipNode.active = true;
    this.tipText.string = words;
    this.after(5, () => {
      this.tipNode.active = false;
    });
  }
}
