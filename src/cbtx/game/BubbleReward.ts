import { node, part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import { View } from '../core/mvcs/View.ts';
import { Actor } from './Actor.ts';
import { actorType } from './define/GameDefine.ts';

/** A bubble with keys or a skin in it, to be caught. */
export class BubbleReward extends View {
  bubbleKey = node();
  bubbleSkin = part(Actor, 'bubbleSkin');
  lblBubbleRewardNum = part(Label, 'lblBubbleRewardNum');
  rewardCallBack: () => void = () => {};

  setIsKey(isKey: boolean): void {
    this.bubbleKey.active = isKey;
    this.bubbleSkin.node.active = !isKey;
  }
  setItemID(skin: number): void {
    this.bubbleSkin.setSkin(actorType.man, skin);
  }
  setItemNum(count: number): void {
    this.lblBubbleRewardNum.string = `x${count}`;
  }
  onBtnReward(): void {
    this.rewardCallBack();
  }
}
