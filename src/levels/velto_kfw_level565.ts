import { call, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel } from './forms/drop.ts';
import { onLift } from './forms/gestures.ts';
import { meadow } from './forms/places.ts';
import { group, text, thing } from './forms/scene.ts';

/** Whoever falls off the plank loses: weight on the rival's side tips him off. */
export class velto_kfw_level565 extends DropLevel {
  protected readonly rule = {
    drag: ['feather', 'balloon', 'strongWoman'],
    onto: ['left', 'seesaw'],
    answer: { strongWoman: 'left' },
  };
  man = node();
  manSpriteFrame: Look[] = ['woman-lifting-weights', 'woman-running'];
  /** A cross is playing. */
  isRuning = false;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;

  /** The last are her, the plank's middle and the plank. */
  private get girl(): number {
    return this.index('strongWoman');
  }

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i !== this.girl) return;
    const look = (held: boolean) => () => {
      if (!this.isEnd) this.relook(item, this.manSpriteFrame[held ? 1 : 0]);
    };
    item.on('touch-start', look(true));
    onLift(item, look(false));
  }

  protected override right(): void {
    const girl = this.bagArray[this.girl];
    this.relook(girl, this.manSpriteFrame[0]);
    girl.run(spawn(moveTo(0.2, -185, -45), rotateTo(0.3, -40)));
    this.man.run(spawn(moveTo(0.3, -200, -262), rotateTo(0.3, 85)));
    this.thing('seesaw')
      .child(0)
      ?.run(
        sequence(
          rotateTo(0.3, -40),
          call(() => this.playRightAction(this.node, { x: 75, y: -150 })),
        ),
      );
  }
  protected override wrong(target?: Node): void {
    if (this.isRuning) return;
    this.isRuning = true;
    super.wrong(target);
  }
  override init(): void {
    this.isRuning = false;
  }
}

export default dropLevel(
  velto_kfw_level565,
  {
    ask: '怎样让男孩获胜？',
    hint: '让对手那头沉下去。',
    answer: '把举重的姐姐拖到大叔那半边，木板一翘，大叔就滑下去了。',
    praise: '举重姐姐：我还没用力呢。',
  },
  [
    thing('feather', [-150, -370], 'feather', 140),
    thing('balloon', [60, -330], 'balloon', 150),
    thing('strongWoman', [240, -315], 'woman-lifting-weights', 190),
    { name: 'left', at: [-170, -70], size: [300, 440] },
    group(
      'seesaw',
      [0, -40],
      [
        thing('plank', [0, 0], { draw: 'box', radius: 8, fill: '#d9a066' }, [620, 34], {
          children: [thing('boy', [240, 88], 'own/boy-standing', 160)],
        }),
      ],
      { size: [620, 60] },
    ),
  ],
  [
    text('rule', [0, 370], '谁先掉下木板，谁就输。', 40),
    meadow(-220),
    thing(
      'pivot',
      [0, -140],
      {
        draw: 'polygon',
        points: [
          [0, 85],
          [75, -85],
          [-75, -85],
        ],
        fill: '#8fa9bd',
      },
      [160, 180],
    ),
    thing('man', [-245, 66], 'man-standing', 200),
  ],
);
