import { call, moveByY, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { BoxCollider } from '../engine/colliders.ts';
import type { Point } from '../engine/geometry.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { type NodeData, use } from '../engine/scene-data.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { onContact } from './forms/contact.ts';
import { meadow } from './forms/places.ts';
import { group, key, level, since, tap, thing, YELLOW } from './forms/scene.ts';
import { fence, outdoors } from './forms/scenery.ts';

export class velto_kfw_level497 extends AutoLevel {
  snailNode = node('snail');
  plankNode = node('plank');
  goBtnNode = node('goBtn');
  contentNode = node('content');
  speedNum = 5;
  downTime = 0.5;
  isStart = false;
  isRuning = false;
  isInit = false;
  snailPos: Point = { x: 0, y: 0 };
  plankPos: Point = { x: 0, y: 0 };
  /** The snail has met something, and that was judged. */
  isCheck = false;

  override onLoad(): void {
    this.snailPos = this.snailNode.position;
    this.plankPos = this.plankNode.position;
    this.contentNode.width = screen.width;
    this.contentNode.height = (screen.height / 1344) * 930;
    this.contentNode.on('touch-start', () => this.jump());
    onContact(this.snailNode, ({ tag }) => this.bump(tag));
  }

  goBtn(): void {
    this.isStart = true;
    this.goBtnNode.active = false;
  }

  protected override tick(): void {
    if (!this.isEnd && this.isStart) this.plankNode.x -= this.speedNum;
  }

  /** It lands only after the level. */
  protected override right(): void {
    this.snailNode.run(moveTo(0.2, this.snailNode.x, 20));
    this.playRightAction();
  }

  private jump(): void {
    if (this.isEnd || this.isInit || this.isRuning) return;
    this.isRuning = true;
    this.playBtnSound();
    this.snailNode.run(
      sequence(
        moveByY(this.downTime, 350),
        moveByY(this.downTime, -350),
        call(() => {
          this.isRuning = false;
        }),
      ),
    );
  }

  /** The first thing that the snail meets decides: the flag, or anything else. */
  private bump(tag: number): void {
    if (this.isCheck) return;
    this.isCheck = true;
    this.snailNode.stopAllActions();
    this.isStart = false;
    if (tag === 3) this.accept(this.snailNode);
    else this.refuse(this.snailNode);
  }

  protected override wrong(target?: Node): void {
    if (this.isInit) return;
    this.isInit = true;
    this.playWrongAction(this.node, target?.position);
  }
  override init(): void {
    this.snailNode.position = this.snailPos;
    this.plankNode.position = this.plankPos;
    this.goBtnNode.active = true;
    this.isCheck = false;
    this.isRuning = false;
    this.isInit = false;
  }
}

const meeting = (tag: number, width: number, height: number, offset = 0): Partial<NodeData> => ({
  parts: [use(BoxCollider, { tag, width, height, offset: { x: 0, y: offset } })],
});

const WING: Shape = {
  draw: 'path',
  view: [84, 74],
  d: 'M6 68Q0 22 30 4Q34 20 52 12Q50 30 68 28Q62 46 78 50Q48 76 6 68Z',
};

export default level(
  velto_kfw_level497,
  {
    ask: '跳起来！',
    hint: '别急，障碍到跟前再跳。',
    answer: '按“开始”。障碍一到跟前就点屏幕，蜗牛会跳过去，一直跳到终点的旗子。',
    praise: '背着房子跳高，房东知道吗？',
  },
  [
    outdoors(-225),
    fence(-228, 100),
    meadow(-225),
    ...[-300, -110, 130, 310].map((x, i) =>
      thing('scenery', [x, i % 2 ? -410 : -320], i % 2 ? 'tulip' : 'sunflower', 84),
    ),
    thing('sun', [250, 330], 'sun-with-face', 130),
    group(
      'plank',
      [0, -225],
      [
        thing('duck1', [520, 55], 'cactus', 120, meeting(1, 30, 70)),
        thing('item3', [1060, 45], 'rock', 120, meeting(1, 50, 50)),
        thing('water', [1560, 55], 'fire', 120, meeting(1, 30, 70)),
        thing(
          'destination',
          [2050, 95],
          { draw: 'layers', layers: [{ look: 'chequered-flag', size: [200, 200], at: [75, 0] }] },
          [350, 200],
          meeting(3, 100, 1200, 400),
        ),
      ],
    ),
    { name: 'content', size: [750, 930] },
    thing(
      'snail',
      [-230, -175],
      { draw: 'layers', layers: [{ look: 'snail', size: [130, 130], flip: true }] },
      130,
      meeting(0, 60, 60),
    ),
    key('goBtn', [0, 150], '开始', tap('goBtn'), [240, 110], YELLOW),
    since(
      thing('shadow', [-230, -232], { draw: 'circle', fill: '#3b2f2f33', stroke: null }, [120, 22]),
      thing('wing', [-276, 60], WING, [84, 74], { scale: [-1, 1] }),
    ),
  ],
  { tick: [130, 150] },
);
