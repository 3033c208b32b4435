import { scaleTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { velto_kfw_level706 } from './velto_kfw_level706.ts';

/** The wool is only put on. */
export class velto_kfw_level708 extends velto_kfw_level706 {
  sheep = node();
  protected override readonly answer = 3;

  override onLoad(): void {
    super.onLoad();
    const both = [this.sheep, this.questionNode];
    for (const touched of both) {
      const { scaleX, scaleY } = touched;
      const swell = (by: number) => {
        for (const one of both) one.run(scaleTo(0.1, scaleX + by, scaleY + by));
      };
      touched.on('touch-start', () => {
        if (!this.isEnd) swell(0.05);
      });
      touched.on('touch-end', () => swell(0));
      touched.on('touch-cancel', () => swell(0));
    }
    this.sheep.on('touch-end', () => this.clickMusic());
  }

  protected override lifted(tap: boolean): void {
    if (!tap) this.isTouch = true;
    this.clickMusic();
  }
}
