import { loop } from './loop.ts';

/** Gestures made with the phone itself. */
export type Gesture = 'SHAKE' | 'HANDSTAND' | 'FRONT' | 'ADOWN' | 'SIDE_LIE_TOWARD_RIGHT' | 'THROW';

interface Watch {
  gesture: Gesture;
  tell: (on: boolean) => void;
  /** What the watcher was told last. */
  told: boolean;
}

/** Short gestures stay true for half a second. */
const HOLD = 0.5;
const SHORT: Gesture[] = ['SHAKE', 'THROW'];

let watches: Watch[] = [];
let now = new Set<Gesture>();
let holds: { gesture: Gesture; left: number }[] = [];
let reports: [Gesture, boolean][] = [];

export const motion = {
  /** Tells what holds already, then of changes. Returns a handle, so that one watcher never ends another's watch. */
  watch(gesture: Gesture, tell: (on: boolean) => void): () => void {
    const one = { gesture, tell, told: false };
    watches = [...watches, one];
    return () => {
      watches = watches.filter((other) => other !== one);
      // A shake was meant for whoever watched then.
      if (SHORT.includes(gesture) && !motion.wanted.includes(gesture)) now.delete(gesture);
    };
  },
  /** What the sensor, a key or a test found; heard with the next step. */
  report(gesture: Gesture, on = true): void {
    reports.push([gesture, on]);
  },
  /** The gestures that anybody waits for. */
  get wanted(): Gesture[] {
    return [...new Set(watches.map((one) => one.gesture))];
  },
  /** The phone is being shaken or thrown, and somebody waits for that. */
  get shaken(): boolean {
    return SHORT.some((gesture) => now.has(gesture) && motion.wanted.includes(gesture));
  },
  clear(): void {
    watches = [];
    now = new Set();
    holds = [];
    reports = [];
  },
};

function change(gesture: Gesture, on: boolean): void {
  if (on && SHORT.includes(gesture)) {
    holds = [...holds.filter((one) => one.gesture !== gesture), { gesture, left: HOLD }];
  }
  if (on) now.add(gesture);
  else now.delete(gesture);
  tellAll();
}

/** While a panel covers the game nothing is told; afterwards only what still holds. */
function tellAll(): void {
  for (const watch of loop.still ? [] : watches) {
    const on = now.has(watch.gesture);
    if (watch.told === on || !watches.includes(watch)) continue;
    watch.told = on;
    watch.tell(on);
  }
}

loop.phases.touches.push(() => {
  tellAll();
  const heard = reports;
  reports = [];
  for (const [gesture, on] of heard) {
    if (on || !holds.some((one) => one.gesture === gesture)) change(gesture, on);
  }
});

loop.phases.bodies.push((dt) => {
  for (const hold of holds) hold.left -= dt;
  const over = holds.filter((hold) => hold.left <= 0);
  holds = holds.filter((hold) => hold.left > 0);
  for (const { gesture } of over) change(gesture, false);
});
