import { node } from '../engine/bindings.ts';
import { manyFingers } from '../engine/hands.ts';
import { touched } from './forms/gestures.ts';
import { PenaltyLevel, penaltyLevel } from './sets/penalty.ts';

/** A keeper who sees nothing saves nothing, unless he is shot at. */
export class velto_kfw_level455 extends PenaltyLevel {
  eyes = node();
  private covered = () => false;

  protected override get blind(): boolean {
    return this.covered();
  }

  override onLoad(): void {
    super.onLoad();
    manyFingers(this.node);
    this.covered = touched(this.eyes);
    this.eyes.on('touch-end', () => this.clickMusic());
  }

  protected judge(side: number): void {
    if (this.blind && side !== 1) this.accept(this.ball);
    else this.refuse(this.ball);
  }
}

export default penaltyLevel(
  velto_kfw_level455,
  {
    ask: '想办法进球。',
    hint: '他是靠什么看球的？',
    answer: '一根手指捂住守门员的眼睛，另一根手指往左或往右踢。',
    praise: '守门员：你这是进球，还是捂脸？',
  },
  { name: 'eyes', at: [0, 193], size: [130, 90] },
);
