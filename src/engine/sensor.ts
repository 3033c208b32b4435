import { INK } from './look/shapes.ts';
import { type Gesture, motion } from './motion.ts';

/** How a phone lies, by the angles that browsers give. */
const POSTURES: [Gesture, (beta: number, gamma: number) => boolean][] = [
  ['HANDSTAND', (beta, gamma) => beta < -50 && beta > -130 && Math.abs(gamma) < 50],
  ['FRONT', (beta, gamma) => Math.abs(beta) < 20 && Math.abs(gamma) < 20],
  ['ADOWN', (beta, gamma) => Math.abs(beta) > 155 && Math.abs(gamma) < 25],
  ['SIDE_LIE_TOWARD_RIGHT', (beta, gamma) => gamma > 55 && Math.abs(beta) < 60],
];

const HARD_SHAKE = 16;
const FREE_FALL = 2.5;

let sensed = false;

function turned({ beta, gamma }: DeviceOrientationEvent): void {
  if (beta === null || gamma === null) return;
  sensed = true;
  const { wanted } = motion;
  for (const [gesture, lies] of POSTURES) if (wanted.includes(gesture)) motion.report(gesture, lies(beta, gamma));
}

function moved({ acceleration, accelerationIncludingGravity: pull }: DeviceMotionEvent): void {
  const size = (v: DeviceMotionEventAcceleration | null) => (v?.x == null ? null : Math.hypot(v.x, v.y ?? 0, v.z ?? 0));
  const [push, weight] = [size(acceleration), size(pull)];
  if (push === null && weight === null) return;
  sensed = true;
  if ((push ?? 0) > HARD_SHAKE) motion.report('SHAKE');
  if (weight !== null && weight < FREE_FALL) motion.report('THROW');
}

/** Some browsers give the sensor only after a question, and let a page ask only during a tap. */
async function askPermission(): Promise<void> {
  for (const event of ['DeviceMotionEvent', 'DeviceOrientationEvent'] as const) {
    const kind = globalThis[event] as { requestPermission?: () => Promise<string> } | undefined;
    await kind?.requestPermission?.().catch(() => 'denied');
  }
}

/** Positions of the toy phone, in the order in which a tap turns it. */
const TURNS: { gesture: Gesture | null; style: string }[] = [
  { gesture: null, style: '' },
  { gesture: 'SIDE_LIE_TOWARD_RIGHT', style: 'rotate(90deg)' },
  { gesture: 'HANDSTAND', style: 'rotate(180deg)' },
  { gesture: 'FRONT', style: 'perspective(90px) rotateX(62deg)' },
  { gesture: 'ADOWN', style: 'perspective(90px) rotateX(62deg) rotateY(180deg)' },
];

/** A small phone for those who have none in hand: tap to turn it, swing it to shake, flick it up to throw. */
function toyPhone(): HTMLElement {
  const toy = document.createElement('div');
  toy.title = '点一下转动，左右拖是摇，往上甩是抛';
  toy.style.cssText = `position:fixed;left:max(2vmin, 50vw - 28vh - 50px);bottom:15vmin;width:30px;height:52px;display:none;
    box-sizing:border-box;border:4px solid ${INK};border-radius:9px;background:linear-gradient(#9bdcff 78%,#fff 78%);cursor:grab;touch-action:none;
    transition:transform .25s`;
  let turn = 0;
  let grip: { x: number; y: number; way: number; swings: number; moved: boolean } | null = null;

  const put = (shift = '') => {
    toy.style.transform = `${shift} ${TURNS[turn].style}`;
  };
  toy.addEventListener('pointerdown', (event) => {
    toy.setPointerCapture(event.pointerId);
    grip = { x: event.clientX, y: event.clientY, way: 0, swings: 0, moved: false };
  });
  toy.addEventListener('pointermove', (event) => {
    if (!grip) return;
    const [dx, dy] = [event.clientX - grip.x, event.clientY - grip.y];
    if (Math.hypot(dx, dy) > 8) grip.moved = true;
    put(`translate(${dx}px, ${dy}px)`);
    const way = Math.abs(dx) > 12 ? Math.sign(dx) : grip.way;
    if (way !== grip.way) grip.swings++;
    grip.way = way;
    if (grip.swings > 1) motion.report('SHAKE');
    if (dy < -70) motion.report('THROW');
  });
  toy.addEventListener('pointerup', () => {
    if (grip && !grip.moved) {
      const { gesture: before } = TURNS[turn];
      turn = (turn + 1) % TURNS.length;
      if (before) motion.report(before, false);
      const { gesture } = TURNS[turn];
      if (gesture) motion.report(gesture);
    }
    grip = null;
    put();
  });
  return toy;
}

/** Feeds the motion watch from the phone's sensor or, where there is none, from a toy on the screen. */
export function useSensor(): { follow(): void } {
  const toy = toyPhone();
  document.body.append(toy);
  addEventListener('deviceorientation', turned);
  addEventListener('devicemotion', moved);
  addEventListener('pointerdown', askPermission, { once: true });
  return {
    follow() {
      const wanted = !sensed && motion.wanted.length > 0;
      if (wanted !== (toy.style.display === 'block')) toy.style.display = wanted ? 'block' : 'none';
    },
  };
}
