import { delay, scaleTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { counterKeys } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { group, hidden, level, text, thing } from './forms/scene.ts';
import { shop } from './forms/scenery.ts';

/** How large and how many seconds each picture is shown. */
const SHOW = [
  [2, 1],
  [2, 1],
  [1, 1],
  [2, 2],
];

/** The last picture is dark: it mirrors the player. */
export class velto_kfw_level72 extends ConfirmLevel {
  node1 = node();
  imageList = nodes('image');
  textList = nodes('text');
  answer = 4;

  override onLoad(): void {
    this.node1.active = false;
    let start = 0;
    SHOW.forEach(([size, seconds], i) => {
      const image = this.imageList[i];
      image.scale = 0;
      image.run(sequence(delay(start), scaleTo(0.5, size), delay(seconds), scaleTo(0.5, 0)));
      start += seconds + 1;
    });
    this.after(start, () => {
      this.node1.active = true;
    });
  }

  protected override reveal(done: () => void): void {
    const [prompt, praise] = this.textList;
    prompt.active = false;
    praise.active = true;
    done();
  }
}

const DARK: Shape = { draw: 'box', radius: 12, fill: ['#2b2430', '#0d0a10'] };
/** Drawn as large as it is shown. */
const face = (name: string, look: string): NodeData =>
  group(name, [0, -20], [thing('face', [0, 0], look, 560, { scale: 0.5 })]);

export default level(
  velto_kfw_level72,
  {
    ask: '睁大眼睛看好了！\n你一共看到几张脸？',
    hint: '最后那张，真的全黑吗？',
    answer: '图里三张脸，黑屏上还映着你自己的脸：加到 4，按“确定”。',
    praise: '第四张脸最好看。',
  },
  [
    shop(-420, { fill: '#f7a9b4', wall: '#fff3d6' }),
    group(
      'node1',
      [0, 0],
      [
        text('text1', [0, 120], '请回答', 76),
        hidden(
          text('text2', [0, 170], '答对了', 76, {
            children: [
              text('why', [0, -110], '黑屏里还有一张，是你自己！', 44),
              ...['clown-face', 'girl', 'sun-with-face', DARK].map((look, i) =>
                thing('seen', [(i - 1.5) * 150, 125], look, [i === 3 ? 100 : 130, 130]),
              ),
              text('you', [225, 125], '你', 64, { text: { text: '你', size: 64, color: '#fff' } }),
            ],
          }),
        ),
        ...counterKeys(),
      ],
    ),
    face('image1', 'clown-face'),
    face('image2', 'girl'),
    thing('image3', [0, -20], 'sun-with-face', 560),
    thing('image4', [0, -20], DARK, [300, 400]),
  ],
  { tick: [0, -75] },
);
