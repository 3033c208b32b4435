import { call, delay, fadeTo, moveTo, repeatForever, rotateBy, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** He loved dragons until one came. */
export class velto_kfw_level609 extends DropLevel {
  light = node();
  fallAudio = clip('velto_kfw_star');
  loong = node();
  /** The pieces that lie in the area. */
  finshArr = new Set<number>();
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly targets = 1;

  protected override released({ i, hits }: Release): void {
    if (hits.length) this.finshArr.add(i);
    else this.finshArr.delete(i);
    this.isFinsh = this.finshArr.size === 2 && this.finshArr.has(0) && this.finshArr.has(1);
    this.clickMusic();
  }

  protected override right(): void {
    const { light, loong } = this;
    const [first, second] = this.bagArray;
    this.sound(this.fallAudio);
    first.run(moveTo(0.2, -88, -219));
    second.run(moveTo(0.2, -2, -222));
    this.after(0.2, () => {
      loong.opacity = 0;
      loong.active = true;
      light.active = true;
      light.run(repeatForever(rotateBy(3, 360)));
      const { x, y } = loong;
      loong.run(
        sequence(
          ...[255, 150, 255, 150, 255].map((opacity) => fadeTo(0.1, opacity)),
          delay(0.3),
          call(() => this.tickBy({ x, y }, 25, -150)),
        ),
      );
    });
  }

  protected override wrong(): void {
    super.wrong(this.bagArray[this.last]);
  }
  override init(): void {
    this.allHome();
    this.finshArr.clear();
    this.isFinsh = false;
  }
}
