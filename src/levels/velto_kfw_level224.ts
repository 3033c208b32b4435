import { moveTo, scaleTo, spawn } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { ORANGE } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { ConfirmLevel } from './forms/options.ts';
import { draggable, GREEN, key, level, redCircle, tap, text } from './forms/scene.ts';

/** A 6 that is raised makes a power. */
export class velto_kfw_level224 extends ConfirmLevel {
  btnNode1 = part(velto_kfw_TouchDragger, 'btn1');
  /** Upper right of the 2. */
  actionNode = node('frame2');
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    this.home = this.btnNode1.node.position;
  }

  protected right(): boolean {
    return distance(this.btnNode1.node, this.actionNode) < 65;
  }

  protected override solve(): void {
    const { x, y } = this.actionNode;
    this.btnNode1.stopMove();
    this.btnNode1.node.run(spawn(moveTo(0.2, x, y - 15), scaleTo(0.2, 0.6)));
    super.solve();
  }

  override init(): void {
    super.init();
    this.btnNode1.node.run(moveTo(0.2, this.home.x, this.home.y));
  }
}

const digits = (name: string, x: number, words: string, rest: Partial<NodeData> = {}): NodeData =>
  text(name, [x, 90], words, 118, rest);

export default level(
  velto_kfw_level224,
  {
    ask: '学霸，拿出你的全部本事！\n挪动一个数字，让等式成立。',
    hint: '数字也能往高处走。',
    answer: '把 6 拖到 2 的右上角：2 的 6 次方是 64，减 63 等于 1。',
    praise: '6 站得高，算得远。',
  },
  [
    digits('btn1', -292, '6', { ...draggable, text: { text: '6', size: 118, color: ORANGE } }),
    digits('btn2', -211, '2'),
    digits('equality', 78, '- 63 = 1'),
    { name: 'frame2', at: [-165, 170], size: [30, 30] },
    redCircle([-196, 118], [150, 190]),
    key('okBtn', [0, -240], '确定', tap('onOkBtn'), [260, 110], GREEN),
  ],
  { tick: [0, -60] },
);
