import { jumpBy } from '../engine/actions.ts';
import { clip } from '../engine/bindings.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Each is eaten by the next one. */
export class velto_kfw_level691 extends DropLevel {
  eatAudio = clip('velto_kfw_star');
  finshNum = 0;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  override onLoad(): void {
    super.onLoad();
    this.finshNum = this.bagArray.length;
  }

  protected override released({ item, i, hits: [other] }: Release): void {
    this.clickMusic();
    if (other === undefined) return;
    if (Math.abs(i - other) !== 1) {
      this.onBtn({ target: item }, 0);
      return;
    }
    this.bagArray[Math.min(i, other)].active = false;
    this.sound(this.eatAudio);
    this.finshNum--;
    if (this.finshNum === 1) this.autoSolve();
  }

  protected override right(): void {
    const cat = this.bagArray[this.last];
    const { x, y } = cat;
    cat.run(jumpBy(0.5, 0, 0, 50, 3));
    for (const seconds of [0.1, 0.2, 0.3]) this.after(seconds, () => this.clickMusic());
    this.after(0.5, () => this.tickBy({ x, y }, 25, -120));
  }
  override init(): void {
    this.allHome();
    this.finshNum = this.bagArray.length;
  }
}
