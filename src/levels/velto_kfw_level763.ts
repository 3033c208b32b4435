import { call, delay, fadeIn, fadeOut, sequence } from '../engine/actions.ts';
import { clip, maybe, node, part } from '../engine/bindings.ts';
import { AutoLevel } from './forms/auto.ts';
import { MyPen } from './sets/pen.ts';

/** A picture that lacks something: the finger draws it. All drawing levels are scenes of this one. */
export class velto_kfw_level763 extends AutoLevel {
  pen = part(MyPen, 'MyPen');
  /** Goes when the drawing is done. */
  pic1 = maybe('pic1');
  /** What was to be drawn, as it should look; its first child is a sparkle. */
  pic2 = node('pic2');
  tip = maybe('tip');
  shanAudio = clip('velto_kfw_star');
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;

  override onLoad(): void {
    super.onLoad();
    this.pen.judged = (verdict) => this.onBtn({}, verdict);
    this.pic2.opacity = 0;
    this.shine(false);
  }

  private shine(on: boolean): void {
    const sparkle = this.pic2.child(0);
    if (sparkle) sparkle.active = on;
  }

  protected override right(): void {
    this.pic1?.run(fadeOut(0.5));
    if (this.tip) this.tip.active = false;
    this.after(0.8, () => {
      this.shine(true);
      this.sound(this.shanAudio);
    });
    this.pic2.run(
      sequence(
        fadeIn(0.5),
        delay(0.8),
        call(() => this.playRightAction(this.node, this.rightNode.position)),
      ),
    );
  }
  protected override wrong(): void {
    this.playWrongAction(this.node, this.wrongNode.position);
  }
}
