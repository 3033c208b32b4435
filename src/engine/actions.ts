import { TINY } from './clock.ts';
import type { Curve } from './curves.ts';
import type { Point } from './geometry.ts';
import type { Node } from './node.ts';

/** One running piece: takes the time that passed, gives back what it did not need, or -1 while it goes on. */
export type Run = (dt: number) => number;

export interface Action {
  readonly seconds: number;
  begin(node: Node, play: Play): Run;
  /** The same with its course bent by a curve. */
  eased(curve: Curve): Action;
}

/** An action at work on a node: the handle that stops, pauses and resumes it. */
export class Play {
  over = false;
  paused = false;
  readonly run: Run;

  constructor(
    private readonly node: Node,
    action: Action,
    /** The step it was started in: it begins to count with the next one. */
    readonly set: number,
  ) {
    this.run = (dt) => {
      const run = action.begin(node, this);
      (this as { run: Run }).run = run;
      return run(dt);
    };
  }

  stop(): void {
    this.over = true;
    this.node.plays = this.node.plays.filter((one) => one !== this);
  }
}

const ON = -1;

/** Works for a time; `from` reads the start values and gives what to do at each part (0 to 1) of the way. */
function tween(seconds: number, from: (node: Node) => (part: number) => void, curve?: Curve): Action {
  return {
    seconds,
    begin(node) {
      const at = from(node);
      let passed = 0;
      return (dt) => {
        passed += dt;
        const over = passed >= seconds - TINY;
        const part = over ? 1 : passed / seconds;
        at(curve ? curve(part) : part);
        return over ? Math.max(0, passed - seconds) : ON;
      };
    },
    eased: (bend) => tween(seconds, from, bend),
  };
}

function instant(act: (node: Node) => void): Action {
  const self: Action = {
    seconds: 0,
    begin: (node) => (dt) => {
      act(node);
      return dt;
    },
    eased: () => self,
  };
  return self;
}

/** Bends the time of a whole course, for curves that never run backwards. */
function warp(action: Action, curve: Curve): Action {
  const { seconds } = action;
  return {
    seconds,
    begin(node, play) {
      const run = action.begin(node, play);
      let passed = 0;
      let done = 0;
      return (dt) => {
        passed += dt;
        const over = passed >= seconds - TINY;
        const next = over ? seconds + TINY : curve(passed / seconds) * seconds;
        const left = run(Math.max(0, next - done));
        done = Math.max(done, next);
        return over || left >= 0 ? Math.max(0, passed - seconds) : ON;
      };
    },
    eased: (bend) => warp(action, (t) => curve(bend(t))),
  };
}

/**
 * Adds its steps to where the node is, so that code, fingers and other moves can shift it meanwhile.
 * A course to a fixed place gives way, axis by axis, to one that was started later.
 */
function steer(node: Node, fixed: boolean, wayX: Curve | null, wayY: Curve | null): (part: number) => void {
  const { bound } = node;
  const claim = fixed ? {} : null;
  if (claim && wayX) bound.x = claim;
  if (claim && wayY) bound.y = claim;
  let [baseX, baseY] = [node.x, node.y];
  let [lastX, lastY] = [baseX, baseY];
  return (part) => {
    let { x, y } = node;
    if (wayX && (!claim || bound.x === claim)) {
      baseX += x - lastX;
      x = baseX + wayX(part);
      lastX = x;
    }
    if (wayY && (!claim || bound.y === claim)) {
      baseY += y - lastY;
      y = baseY + wayY(part);
      lastY = y;
    }
    node.put(x, y);
  };
}

function travel(seconds: number, to: boolean, x: number | null, y: number | null, rise?: Curve): Action {
  return tween(seconds, (node) => {
    const dx = x === null ? null : to ? x - node.x : x;
    const dy = y === null ? null : to ? y - node.y : y;
    return steer(
      node,
      to,
      dx === null ? null : (t) => dx * t,
      dy === null ? null : rise ? (t) => dy * t + rise(t) : (t) => dy * t,
    );
  });
}

const arc =
  (height: number, jumps: number): Curve =>
  (t) => {
    const f = (t * jumps) % 1;
    return 4 * height * f * (1 - f);
  };

export const moveTo = (seconds: number, x: number, y: number): Action => travel(seconds, true, x, y);
export const moveBy = (seconds: number, x: number, y: number): Action => travel(seconds, false, x, y);
export const moveToX = (seconds: number, x: number): Action => travel(seconds, true, x, null);
export const moveToY = (seconds: number, y: number): Action => travel(seconds, true, null, y);
export const moveByX = (seconds: number, x: number): Action => travel(seconds, false, x, null);
export const moveByY = (seconds: number, y: number): Action => travel(seconds, false, null, y);
export const jumpTo = (seconds: number, x: number, y: number, height: number, jumps = 1): Action =>
  travel(seconds, true, x, y, arc(height, jumps));
export const jumpBy = (seconds: number, x: number, y: number, height: number, jumps = 1): Action =>
  travel(seconds, false, x, y, arc(height, jumps));

/** A cubic curve from where the node is, over two control points, to `end`; all in its parent's space. */
export function bezierTo(seconds: number, control1: Point, control2: Point, end: Point): Action {
  return tween(seconds, (node) => {
    const way = (axis: 'x' | 'y'): Curve => {
      const from = node[axis];
      return (t) => {
        const u = 1 - t;
        const at = u ** 3 * from + 3 * u * u * t * control1[axis] + 3 * u * t * t * control2[axis] + t ** 3 * end[axis];
        return at - from;
      };
    };
    return steer(node, true, way('x'), way('y'));
  });
}

const between = (from: number, to: number, part: number) => from + (to - from) * part;

export const scaleTo = (seconds: number, x: number, y = x): Action =>
  tween(seconds, (node) => {
    const [fromX, fromY] = [node.scaleX, node.scaleY];
    return (part) => {
      node.scaleX = between(fromX, x, part);
      node.scaleY = between(fromY, y, part);
    };
  });

/** By a factor. */
export const scaleBy = (seconds: number, x: number, y = x): Action =>
  tween(seconds, (node) => {
    const [fromX, fromY] = [node.scaleX, node.scaleY];
    return (part) => {
      node.scaleX = between(fromX, fromX * x, part);
      node.scaleY = between(fromY, fromY * y, part);
    };
  });

/** The shorter way round. */
export const rotateTo = (seconds: number, degrees: number): Action =>
  tween(seconds, (node) => {
    const from = node.rotation;
    let turn = (degrees - from) % 360;
    if (turn > 180) turn -= 360;
    if (turn < -180) turn += 360;
    return (part) => {
      node.rotation = part === 1 ? degrees : from + turn * part;
    };
  });

export const rotateBy = (seconds: number, degrees: number): Action =>
  tween(seconds, (node) => {
    const from = node.rotation;
    return (part) => {
      node.rotation = from + degrees * part;
    };
  });

export const fadeTo = (seconds: number, opacity: number): Action =>
  tween(seconds, (node) => {
    const from = node.opacity;
    return (part) => {
      node.opacity = between(from, opacity, part);
    };
  });
export const fadeIn = (seconds: number): Action => fadeTo(seconds, 255);
export const fadeOut = (seconds: number): Action => fadeTo(seconds, 0);

export const tintTo = (seconds: number, color: number): Action =>
  tween(seconds, (node) => {
    const from = node.color;
    return (part) => {
      const mixed = [16, 8, 0].map(
        (bit) => Math.round(between((from >> bit) & 255, (color >> bit) & 255, part)) << bit,
      );
      node.color = mixed[0] | mixed[1] | mixed[2];
    };
  });

/** Blinks the picture alone and ends shown. */
export const blink = (seconds: number, times: number): Action =>
  tween(seconds, (node) => (part) => {
    node.unseen = part < 1 && (part * times) % 1 < 0.5;
  });

/** Shakes the picture on the spot and changes nothing else. */
export const wobble = (): Action =>
  tween(0.3, ({ skin, height }) => {
    // A tall thing leans no further than a small one.
    const lean = Math.min(0.12, 18 / height);
    return (part) => {
      skin.skew.x = Math.sin(part * 6 * Math.PI) * (1 - part) * lean;
    };
  });

export const place = (x: number, y: number): Action =>
  instant((node) => {
    node.x = x;
    node.y = y;
  });
export const show = (): Action =>
  instant((node) => {
    node.active = true;
  });
export const hide = (): Action =>
  instant((node) => {
    node.active = false;
  });
export const call = (fn: (node: Node) => void): Action => instant(fn);
export const delay = (seconds: number): Action => tween(seconds, () => () => {});

export function sequence(...actions: Action[]): Action {
  const self: Action = {
    seconds: actions.reduce((sum, action) => sum + action.seconds, 0),
    begin(node, play) {
      let next = 0;
      let run: Run | null = null;
      return (dt) => {
        let left = dt;
        while (next < actions.length) {
          run ??= actions[next].begin(node, play);
          // Once hidden, only steps that take no time still run.
          const spare = run(node.shown ? left : 0);
          if (spare < 0 || play.over) return ON;
          left = node.shown ? spare : 0;
          run = null;
          next++;
        }
        return left;
      };
    },
    eased: (curve) => warp(self, curve),
  };
  return self;
}

/** All at once; as long as the longest. */
export function spawn(...actions: Action[]): Action {
  const self: Action = {
    seconds: Math.max(0, ...actions.map((action) => action.seconds)),
    begin(node, play) {
      let runs = actions.map((action) => action.begin(node, play));
      return (dt) => {
        let left = dt;
        runs = runs.filter((run) => {
          const spare = run(dt);
          if (spare >= 0) left = Math.min(left, spare);
          return spare < 0;
        });
        return runs.length ? ON : left;
      };
    },
    eased: (curve) => warp(self, curve),
  };
  return self;
}

export function repeat(times: number, ...actions: Action[]): Action {
  const one = actions.length === 1 ? actions[0] : sequence(...actions);
  const self: Action = {
    seconds: times * one.seconds,
    begin(node, play) {
      let done = 0;
      let run: Run | null = null;
      return (dt) => {
        let left = dt;
        while (done < times) {
          run ??= one.begin(node, play);
          const spare = run(left);
          if (spare < 0 || play.over) return ON;
          run = null;
          done++;
          // A round that takes no time runs once a step, or it would never end.
          if (times === Number.POSITIVE_INFINITY && spare >= left) return ON;
          left = spare;
        }
        return left;
      };
    },
    eased: (curve) => warp(self, curve),
  };
  return self;
}

export const repeatForever = (...actions: Action[]): Action => repeat(Number.POSITIVE_INFINITY, ...actions);

export const ease = (action: Action, curve: Curve): Action => action.eased(curve);
