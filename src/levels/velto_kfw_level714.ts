import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { onLift } from './forms/gestures.ts';
import { room } from './forms/places.ts';
import { level, rows, since, tap, thing } from './forms/scene.ts';
import { SpotsLevel, spot } from './sets/spots.ts';

/** A touch beside the hidden one is wrong where it falls. */
export class velto_kfw_level714 extends SpotsLevel {
  redCircle = node();

  override onLoad(): void {
    this.setUpTouch(this.pic);
  }

  setUpTouch(picture: Node): void {
    onLift(picture, ({ location }) => {
      if (this.isEnd) return;
      this.clickMusic();
      this.playWrongAction(this.node, this.node.toLocal(location));
    });
  }

  override solve(): void {
    this.accept(this.redCircle);
  }
}

const crowd = rows(25, 5, [132, 138], -10);
/** Some peep out between the others. */
const behind = rows(16, 4, [132, 138], -22);
const BARE = 6;

export default level(
  velto_kfw_level714,
  {
    ask: '有一个人没戴口罩，找出来！',
    hint: '前面的都戴了，看看后面的。',
    answer: '后面还站着人：第二排和第三排之间，右边第二位，点他。',
    praise: '火眼金睛！他已经去补戴口罩了。',
  },
  [
    room(-410, { wall: '#dff0ea', fill: '#dfe6ea' }),
    thing('pic', [0, -10], { draw: 'box', fill: '#e8f4ff' }, [690, 720]),
    {
      name: 'redCircle',
      at: behind[BARE],
      children: [
        {
          ...spot(0, [0, 0], { draw: 'ring' }, 96),
          opacity: 0,
          click: tap('clickBtn', 0),
        },
      ],
    },
    ...behind.map((at, i) =>
      thing(`behind${i}`, at, i === BARE ? 'slightly-smiling-face' : 'face-with-medical-mask', 88),
    ),
    ...crowd.map((at, i) => thing(`face${i}`, at, 'face-with-medical-mask', 118)),
    since(thing('found', behind[BARE], { draw: 'ring' }, 124)),
  ],
  { tick: { by: `behind${BARE}`, at: [76, 62, 120] } },
);
