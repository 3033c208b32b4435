import { onStroke } from './forms/gestures.ts';
import { CoveredCounter } from './forms/hidden-counts.ts';

/** The hen sits on the last one. */
export class velto_kfw_level619 extends CoveredCounter {
  protected readonly answer = 7;
  protected override readonly aside = [0, 200] as const;
  protected override readonly rightAt = { x: 25, y: -60 };

  override onLoad(): void {
    super.onLoad();
    onStroke(this.questionNode, ({ x, y }) => {
      if (x || y) this.clickMusic();
    });
  }
}
