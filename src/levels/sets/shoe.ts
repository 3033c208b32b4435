// Paper is no use on a shoe: the point itself is rubbed clean.

import { node } from '../../engine/bindings.ts';
import { within } from '../forms/area.ts';
import { carry } from '../forms/carry.ts';
import { WearLevel } from '../forms/rub.ts';

export abstract class ShoeLevel extends WearLevel {
  paper = node('item1');
  protected readonly wear = 8;

  override onLoad(): void {
    super.onLoad();
    const { paper } = this;
    carry(this, paper, {
      step: within(),
      moved: (finger) => {
        this.rub(finger);
        return this.isEnd;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: paper }, 1);
      },
    });
  }
}
