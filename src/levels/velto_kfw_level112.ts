import { velto_kfw_level110 } from './velto_kfw_level110.ts';

/** The picture has a cross of its own. */
export class velto_kfw_level112 extends velto_kfw_level110 {
  override answers = ['2784'];

  imageBtn(): void {
    this.playFalseAction();
  }
}
