import { node } from '../engine/bindings.ts';
import type { Layer } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { screen } from '../engine/screen.ts';
import { onStrip, onTap } from './forms/gestures.ts';
import { group, level, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** The boss stands where nobody looks first. */
export class velto_kfw_level293 extends TouchLevel {
  touchNode = node();
  content = node();
  others = [node('man1'), node('man2')];
  man3 = node('man3');
  protected override readonly pause = 0.9;

  override onLoad(): void {
    this.man3.x = Math.min(this.man3.x, -screen.width / 2 - 150);
    onStrip(this.touchNode, this.content, [0, screen.width], () => this.only1);
    this.decoys(...this.others);
    onTap(this.man3, () => {
      if (!this.only1) return;
      const foot = this.man3.toWorld({ x: 0, y: -this.man3.height / 2 - 20 });
      this.rightNode.position = this.node.toLocal(foot);
      this.playRightAction();
    });
  }
}

const man = (name: string, x: number, look: string, more: Layer[] = []): NodeData =>
  thing(
    name,
    [x, 20],
    {
      draw: 'layers',
      layers: [
        {
          look: {
            draw: 'path',
            d: 'M4 96C4 40 30 10 60 10C90 10 116 40 116 96Z',
            view: [120, 100],
            fill: more.length ? '#3b2f2f' : '#9bdcff',
          },
          size: [270, 170],
          at: [0, -150],
        },
        { look, size: [250, 250], at: [0, 40] },
        ...more,
      ],
    },
    [280, 480],
  );
const LINK = { draw: 'circle', fill: '#ffc23d', line: 3 } as const;

export default level(
  velto_kfw_level293,
  {
    ask: '哪位大哥爱戴金链子？',
    hint: '大哥都站在边上。',
    answer: '往右一划，左边屏幕外面，站着戴金链子的大哥。',
    praise: '大哥：兄弟好眼力！今晚烧烤我请。',
  },
  [
    group(
      'touch',
      [0, -20],
      [
        group(
          'content',
          [0, 0],
          [
            man('man1', -170, 'man-light'),
            man('man2', 170, 'man-blonde-hair-light'),
            man('man3', -530, 'man-bald-light', [
              ...[-70, -52, -28, 0, 28, 52, 70].map((x, i) => ({
                look: LINK,
                size: [30, 30] as const,
                at: [x, -112 - [0, 24, 38, 44, 38, 24, 0][i]] as const,
              })),
              { look: 'sunglasses', size: [150, 150], at: [0, 52] },
            ]),
          ],
        ),
      ],
      { size: [750, 760] },
    ),
  ],
  { tick: [0, -300] },
);
