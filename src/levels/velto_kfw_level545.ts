import { node } from '../engine/bindings.ts';
import { CoverLevel } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

export class velto_kfw_level545 extends CoverLevel {
  house = node();

  override onLoad(): void {
    super.onLoad();
    for (const one of [this.house, this.mountainNode[0]])
      swellWith(one, [this.house, this.mountainNode[0]], () => !this.isEnd);
  }
}
