import { moveTo, rotateTo, spawn } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { nearest } from '../engine/seen.ts';
import { match } from './forms/matches.ts';
import { level } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** His jaws change sides. */
export class velto_kfw_level273 extends TouchLevel {
  bars = nodes('bar');
  jaws = nodes('jaw');
  places = nodes('target');
  /** Where each jaw lies now. */
  private readonly laid = new Map<Node, Node>();
  protected override readonly pause = 1;

  override onLoad(): void {
    for (const bar of [...this.bars, ...this.jaws]) {
      const home = { ...bar.position, rotation: bar.rotation };
      this.follow(bar, { dropped: () => this.drop(bar, home) });
    }
  }

  private drop(bar: Node, home: { x: number; y: number; rotation: number }): void {
    this.laid.delete(bar);
    const taken = [...this.laid.values()];
    const free = this.places.filter((place) => !taken.includes(place));
    const place = this.jaws.includes(bar) ? nearest(bar, free) : undefined;
    const { x, y, rotation } = place ?? home;
    bar.run(spawn(moveTo(0.3, x, y), rotateTo(0.3, rotation)));
    if (!place) return;
    this.laid.set(bar, place);
    if (free.length > 1) return;
    this.only1 = false;
    this.after(0.7, () => this.playRightAction());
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
const place = (name: string, degrees: number): NodeData => ({ ...from(name, TAIL, degrees), look: undefined });

export default level(
  velto_kfw_level273,
  {
    ask: '移动两根火柴，\n让小恐龙掉个头！',
    hint: '嘴巴换个地方长。',
    answer: '把左边张开的嘴，两根都拖到右边的尾巴尖上，尾巴就成了脖子。',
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
    from('jaw1', NECK, 152),
    from('jaw2', NECK, 208),
  ],
  { tick: [0, -240] },
);
