import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { onScreen } from './forms/area.ts';
import { MeetLevel } from './forms/carry.ts';
import { host } from './forms/host.ts';
import { BLUE, CREAM, ground, group, level, text, thing } from './forms/scene.ts';

/** Each release that doesn't answer costs a cross, and the piece goes home. */
export class velto_kfw_level401 extends MeetLevel {
  content = node();
  protected override readonly pause = 1;
  protected override readonly step = onScreen;
  protected override readonly tickAt = { x: 70, y: -150 };

  override onLoad(): void {
    super.onLoad();
    for (const decoy of this.content.children) if (decoy !== this.mountainNode) this.setUpTouch(decoy);
  }

  protected override missed(item: Node, home: Point, tap: boolean): void {
    this.onBtn({ target: item }, 1);
    this.after(tap ? 0 : 0.6, () => {
      if (!this.isEnd) item.run(moveTo(0.2, home.x, home.y));
    });
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }

  eggOpenAniamtion(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        delay(0.2),
        call(() => {
          this.playRightAction();
          host.vibrate();
        }),
      ),
    );
  }
}

const Y = 190;

export default level(
  velto_kfw_level401,
  {
    ask: '使等式成立。',
    hint: '水上漂着一个数字。',
    answer: '天鹅长得就像 2，把它拖进方框：6－4＝2。',
    praise: '天鹅：本色出演，不用谢。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        text('6', [-270, Y], '6', 130),
        text('-', [-155, Y], '－', 110),
        text('4', [-35, Y], '4', 130),
        text('=', [85, Y], '＝', 110),
        thing('mountain', [245, Y], { draw: 'box', fill: CREAM, dash: [16, 12] }, [170, 190]),
      ],
    ),
    ground('water', -330, { draw: 'waves', fill: BLUE, height: 16 }, 230),
    thing('swan', [-70, -170], 'swan', 180),
  ],
  { bind: { sunNode: node('swan'), mountainNode: node('mountain') } },
);
