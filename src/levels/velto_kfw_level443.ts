import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { thing } from './forms/scene.ts';

export class velto_kfw_level443 extends DropLevel {
  protected override readonly rightId = 9;
  protected override readonly ceiling = 350;
  protected override readonly needsFlag = false;
  protected override readonly grow = 0;
  protected override readonly targets = 2;
  protected override readonly tickAt = { x: 163, y: -73 };
  protected override readonly crossAt = { x: 0, y: 0 };

  /** The poisonous one may go into the bin, but not into the cat. */
  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (i === 0 && hits.includes(this.last - 1)) item.active = false;
    if (hits.includes(this.last) && (i === 0 || i === 3)) this.onBtn({ target: item }, i === 3 ? 9 : 1);
  }

  override init(): void {
    this.bagArray.forEach((item, i) => {
      item.active = true;
      this.jumpHome(i);
    });
  }
}

export default dropLevel(
  velto_kfw_level443,
  {
    ask: '猫咪想吃鱼。',
    hint: '河豚有毒，看看墙上那条。',
    answer: '河豚有毒不能吃。把墙上画里的鱼拖下来给猫。',
    praise: '画家：我的画怎么少了一块？',
  },
  [
    thing('item1', [-230, -20], 'blowfish', 190, { z: 1 }),
    thing('item2', [-250, 250], 'yarn', 150),
    thing('item3', [-40, 265], 'cheese-wedge', 150),
    thing('item4', [225, 255], 'fish', 150, { z: 1 }),
    thing('item5', [-240, -300], 'wastebasket', 180),
    thing('cat', [110, -190], 'cat', 330),
  ],
  [thing('frame', [225, 255], { draw: 'box', fill: '#fff', stroke: '#a8743f', line: 16, radius: 8 }, [230, 200])],
);
