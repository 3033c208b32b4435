import type { Plan } from '../../src/cbtx/game/define/plan.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { random } from '../../src/engine/clock.ts';
import { game } from '../../src/engine/headless.ts';
import { step } from './play.ts';

export interface Ending {
  end: 'won' | 'lost' | 'stuck';
  /** After how many moves. */
  moves: number;
}

const PATIENCE = 12;
/** Whoever plays without a plan looks what comes of each move. */
const LOOKS = 3;

/** Plays a level from its start; the pause between two moves is in seconds. */
export async function playThrough(play: SkarnGame, level: number, order: string[], pause = 1): Promise<Ending> {
  const rest = async (seconds: number) => {
    for (let left = seconds * 60; left > 0 && play.isGame && !play.flow?.isKaGuan; left--) await game.run();
  };
  play.jumpToLevel(level);
  await game.until(() => play.isGame && play.level === level);
  await game.run(0.1);
  // In the first levels the hand would let only the right pin move.
  play.onGuideEnd();
  let moves = 0;
  for (const one of order) {
    if (!play.isGame) break;
    await step(play, one, 0);
    await rest(pause);
    moves++;
  }
  await rest(PATIENCE);
  return { end: play.isGame ? 'stuck' : play.isWin ? 'won' : 'lost', moves };
}

/** Every pin and every dark fire of a level. */
const movesIn = ({ pins, boxes }: Plan): string[] => [
  ...Object.entries(pins).map(([name, { push }]) => (push ? `${name} in` : name)),
  ...Object.keys(boxes).filter((name) => boxes[name].fire && !boxes[name].fire?.startsWith('lit')),
];

/** How often a level is won by pulling, pushing and lighting whatever comes to hand. */
export async function luck(play: SkarnGame, level: number, plan: Plan, tries: number): Promise<number> {
  let won = 0;
  for (let i = 0; i < tries; i++) {
    const order = movesIn(plan)
      .map((name) => ({ name, at: random() }))
      .sort((a, b) => a.at - b.at)
      .map(({ name }) => name);
    if ((await playThrough(play, level, order, LOOKS)).end === 'won') won++;
  }
  return won / tries;
}
