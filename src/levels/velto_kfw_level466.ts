import { onStretch } from './forms/fingers.ts';
import { FrogLevel } from './sets/frog.ts';

/** The frog can't do more, but the tree can do with less. */
export class velto_kfw_level466 extends FrogLevel {
  private isSmall = false;

  override onLoad(): void {
    super.onLoad();
    onStretch(
      this.tree,
      this.tree,
      [0.5, 1],
      () => !this.isEnd,
      (scale) => {
        this.isSmall = scale <= 0.7;
      },
    );
  }

  protected override clears(quarters: number): boolean {
    return this.isSmall && quarters > 1;
  }
}
