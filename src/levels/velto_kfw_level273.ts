import { moveTo } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { match } from './forms/matches.ts';
import { level } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** His jaws change sides. */
export class velto_kfw_level273 extends TouchLevel {
  bars = nodes('bar');
  mainBar1 = node('mainBar1');
  mainBar2 = node('mainBar2');
  targetNode1 = node('target1');
  targetNode2 = node('target2');
  protected override readonly pause = 1;
  private readonly targetDis = 80;

  override onLoad(): void {
    const pairs = [
      [this.mainBar1, this.targetNode1],
      [this.mainBar2, this.targetNode2],
    ] as const;
    const there = ([bar, target]: readonly [Node, Node]) => distance(bar, target) < this.targetDis;
    for (const bar of [...this.bars, this.mainBar1, this.mainBar2]) {
      const home = bar.position;
      const pair = pairs.find(([one]) => one === bar);
      const dropped = () => {
        const to = pair && there(pair) ? pair[1] : home;
        bar.run(moveTo(0.3, to.x, to.y));
        if (to === home || !pairs.every(there)) return;
        this.only1 = false;
        this.after(0.7, () => this.playRightAction());
      };
      this.follow(bar, { dropped });
    }
  }
}

const LONG = 165;

/** A match from a joint, in a direction: degrees from the right, against the clock. */
function from(name: string, [x, y]: readonly [number, number], degrees: number): NodeData {
  const turn = (degrees * Math.PI) / 180;
  const at = [x + (Math.cos(turn) * LONG) / 2, y + (Math.sin(turn) * LONG) / 2] as const;
  return match(name, at, 90 - degrees, { size: [50, LONG] }, LONG);
}
const Y = 20;
const HIP = LONG / 2;
const NECK = [-LONG, Y + LONG * 0.866] as const;
const TAIL = [LONG, Y + LONG * 0.866] as const;
const place = (name: string, degrees: number): NodeData => ({ name, at: from(name, TAIL, degrees).at });

export default level(
  velto_kfw_level273,
  {
    ask: '移动两根火柴，\n让小恐龙掉个头！',
    hint: '嘴巴换个地方长。',
    answer: '把左边张开的嘴，两根都搬到尾巴尖上，尾巴就成了脖子。',
    praise: '小恐龙：谁在背后叫我？',
  },
  [
    from('bar1', [-HIP, Y], 0),
    from('bar2', [-HIP, Y], 252),
    from('bar3', [-HIP, Y], 288),
    from('bar4', [HIP, Y], 252),
    from('bar5', [HIP, Y], 288),
    from('bar6', [-HIP, Y], 120),
    from('bar7', [HIP, Y], 60),
    place('target1', -28),
    place('target2', 28),
    from('mainBar1', NECK, 152),
    from('mainBar2', NECK, 208),
  ],
  { tick: [0, -240] },
);
