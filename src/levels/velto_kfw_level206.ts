import { host } from './forms/host.ts';
import { thing } from './forms/scene.ts';
import { stage } from './forms/scenery.ts';
import { SharePage, sharePage } from './sets/page.ts';

export class velto_kfw_level206 extends SharePage {
  protected readonly counted = ['9teshuguanqia13', '9teshuguanqia14', '10fenxiangchenggong10'] as const;

  next(): void {
    this.playRightAction();
    host.count('9teshuguanqia15');
  }
}

export default sharePage(
  velto_kfw_level206,
  {
    ask: '恭喜你闯到这里！',
    hint: '不分享也能过，等等就好。',
    answer: '分享到同学群、朋友群，或者等一会儿，点“狠心拒绝”。',
    praise: '快乐分两半，一人一大半。',
  },
  stage(-190, { fill: '#f5c56f', wall: '#fff3da' }),
  ['一个人被坑，是眼泪；', '一群人被坑，是笑话。', '快发到同学群和朋友群里！'],
  'face-with-tears-of-joy',
  '把快乐传递\n下去',
  [
    thing('friend1', [-225, 250], 'rolling-on-the-floor-laughing', 150),
    thing('friend2', [-150, 365], 'grinning-squinting-face', 110),
  ],
  'next',
);
