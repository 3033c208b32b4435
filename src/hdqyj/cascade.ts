import type { Box } from './kit/rock.ts';
import { type Leg, liquid } from './liquid.ts';

/** A way out of one basin into another, open once its pin is gone. */
interface Gate {
  from: number;
  to: number;
  legs: readonly Leg[];
  /** The height that stays behind in the upper basin. */
  sill?: number;
  /** Height of its pin, below the floor of the upper basin. */
  foot?: number;
}

interface Stream extends Gate {
  /** How far its front has come, and how far it has dried up behind. */
  head: number;
  tail: number;
}

/** Units a second that a front falls, and square units a second that run through a gate. */
const FALL = 1300;
const FLOW = 24000;

const long = ([side, left, bottom, right, top]: Leg): number =>
  side === 'left' || side === 'right' ? right - left : top - bottom;

/** A liquid that runs from basin to basin, wherever a gate is open; all of it is drawn as one. */
export class cascade extends liquid {
  basins: readonly Box[] = [];
  gates: readonly Gate[] = [];
  /** How high it stands in each basin at first, and by now. */
  heights: readonly number[] = [];
  surface: number[] = [];
  private streams: Stream[] = [];

  override onLoad(): void {
    this.full = [];
    super.onLoad();
    this.surface = [...this.heights];
    this.show();
  }

  /** Runs as long as there is anything in the basin above, now or later. */
  open(gate: number, on = true): void {
    const { legs } = this.gates[gate];
    this.streams = this.streams.filter((stream) => stream.legs !== legs);
    if (on) this.streams.push({ ...this.gates[gate], head: 0, tail: 0 });
    this.clear();
    this.show();
  }

  override update(dt = 0): void {
    const running = this.streams.filter((stream) => this.run(stream, dt));
    if (running.length) {
      this.clear();
      this.show();
    }
    super.update(dt);
  }

  private run(stream: Stream, dt: number): boolean {
    const { surface, basins } = this;
    const { from, to, legs, sill = 0 } = stream;
    const way = legs.reduce((sum, leg) => sum + long(leg), 0);
    const runs = surface[from] > sill;
    if (!runs && !stream.head) return false;
    const wide = (basin: number) => basins[basin][2] - basins[basin][0];
    if (runs) {
      surface[from] = Math.max(sill, surface[from] - (FLOW * dt) / wide(from));
      stream.tail = 0;
    } else stream.tail += FALL * dt;
    if (stream.head >= way) surface[to] += (FLOW * dt) / wide(to);
    stream.head = Math.min(way, stream.head + FALL * dt);
    if (stream.tail >= way) stream.head = 0;
    return true;
  }

  private show(): void {
    for (const [i, [left, bottom, right, top]] of this.basins.entries()) {
      const height = Math.min(this.surface[i], top - bottom);
      const foot = this.gates.find((gate) => gate.from === i && gate.foot !== undefined)?.foot ?? bottom;
      if (height > 1) this.fill(['bottom', left, foot, right, bottom + height], 1);
    }
    for (const { legs, head, tail } of this.streams) {
      let start = 0;
      for (const leg of legs) {
        this.wet(leg, Math.max(0, tail - start), Math.min(long(leg), head - start));
        start += long(leg);
      }
    }
  }

  /** The part of a leg that is neither dry yet nor dry again. */
  private wet([side, left, bottom, right, top]: Leg, tail: number, head: number): void {
    if (head <= tail) return;
    if (side === 'left') this.fill([side, left + tail, bottom, left + head, top], 1);
    else if (side === 'right') this.fill([side, right - head, bottom, right - tail, top], 1);
    else this.fill(['top', left, top - head, right, top - tail], 1);
  }
}
