import { call, delay, fadeIn, fadeOut, sequence } from '../engine/actions.ts';
import { clip, maybe, node, part } from '../engine/bindings.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { AutoLevel } from './forms/auto.ts';

import { thing } from './forms/scene.ts';
import { drawLevel } from './sets/drawing.ts';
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

const wood = '#d9a066';
const bar = (name: string, at: readonly [number, number], size: readonly [number, number]): NodeData =>
  thing(name, at, { draw: 'box', fill: wood, radius: 8 }, size);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '椅子缺了一条腿，帮忙修一修。',
    hint: '右边那条腿去哪了？',
    answer: '用手指在椅子右边，从上往下画一条腿。',
    praise: '木匠：这手艺，我想收你为徒。',
  },
  {
    scene: [
      bar('slat1', [-105, 205], [64, 40]),
      bar('slat2', [-105, 130], [64, 40]),
      bar('back', [-105, 130], [38, 300]),
      bar('seat', [0, -20], [270, 44]),
      bar('leg', [-105, -140], [38, 200]),
    ],
    ways: [
      [
        [105, -45],
        [105, -240],
      ],
    ],
    gone: [thing('cat', [-275, -165], 'cat', 170)],
    done: [bar('newLeg', [105, -140], [38, 200]), thing('sitter', [25, 92], 'cat', 200)],
  },
);
