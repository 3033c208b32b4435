import { afterEach, beforeEach, expect, test, vi } from 'vitest';

type Vector = readonly [x: number, y: number, z: number];

const READING: Vector = [0, 0.7, 0.7];
/** A player who lies on their back holds the phone overhead. */
const LYING: Vector = [0, 0.4, -0.9];
const POSTURES = { FRONT: [0, 0, 1], HANDSTAND: [0, -1, 0], SIDE_LIE_TOWARD_RIGHT: [-1, 0, 0], ADOWN: [0, 0, -1] };

/** A phone's sensor. Apps report its data in different ways. */
let sensor: { listener: ((data: object) => void) | null; isOn: boolean };
let unit = 1;
let sign = 1;
let rate = 50;

/** Reports accelerations for some seconds. In each vector, 1 is the size of gravity, and a resting phone points up. */
function move(seconds: number, ...accelerations: Vector[]): void {
  for (let i = 0; i < Math.round(seconds * rate); i++) {
    const [x, y, z] = accelerations[i % accelerations.length].map((part) => part * sign * unit);
    if (sensor.isOn) sensor.listener?.({ x, y, z });
  }
}

/** Loads the module again, because it learns how the phone reports its data. */
async function open() {
  const { motion } = await import('../../src/engine/input/motion.ts');
  const { followGestures } = await vi.importActual<{ followGestures(): void }>('../../src/engine/minigame/sensor.ts');
  const begun: string[] = [];
  const report = vi.spyOn(motion, 'report').mockImplementation((gesture, on = true) => {
    if (on && begun[begun.length - 1] !== gesture) begun.push(gesture);
  });
  return { motion, followGestures, begun, report };
}

beforeEach(() => {
  vi.resetModules();
  sensor = { listener: null, isOn: false };
  vi.stubGlobal('RUNTIME', {
    onAccelerometerChange(listener: (data: object) => void) {
      sensor = { listener, isOn: true };
    },
    startAccelerometer() {
      sensor.isOn = true;
    },
    stopAccelerometer() {
      sensor.isOn = false;
    },
  });
});
afterEach(() => vi.unstubAllGlobals());

const CONVENTIONS = [1, 9.8].flatMap((unit) =>
  [1, -1].flatMap((sign) => [5, 50].map((rate) => ({ unit, sign, rate }))),
);

test.each(CONVENTIONS)(
  'gestures are recognised with gravity = $unit, sign $sign, $rate reports per second',
  async (way) => {
    ({ unit, sign, rate } = way);
    for (const start of [READING, LYING]) {
      vi.resetModules();
      const { motion, followGestures, begun } = await open();
      motion.watch('SHAKE', () => {});
      followGestures();
      move(2, start);
      expect(begun).toEqual(start === LYING ? ['ADOWN'] : []);
      begun.length = 0;
      for (const up of Object.values(POSTURES)) move(0.6, up as unknown as Vector);
      move(0.6, [2, 0.7, 0.7], [-2, 0.7, 0.7]);
      move(0.4, [0.05, 0.1, 0]);
      expect(begun).toEqual([...Object.keys(POSTURES), 'SHAKE', 'THROW']);
    }
  },
);

test('the sensor runs only while a level waits for a gesture, and the next level gets no outdated posture', async () => {
  const { motion, followGestures, report } = await open();
  followGestures();
  expect(sensor.isOn).toBe(false);
  const end = motion.watch('HANDSTAND', () => {});
  followGestures();
  move(1, READING);
  move(0.5, [0, -1, 0]);
  expect(report).toHaveBeenLastCalledWith('HANDSTAND', true);
  end();
  followGestures();
  expect(sensor.isOn).toBe(false);
  expect(report).toHaveBeenLastCalledWith('HANDSTAND', false);
  motion.watch('FRONT', () => {});
  followGestures();
  expect(sensor.isOn).toBe(true);
});
