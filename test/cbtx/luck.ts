import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { game } from '../../src/engine/headless.ts';
import { step } from './play.ts';

export interface Ending {
  end: 'won' | 'lost' | 'stuck';
  /** After how many moves. */
  moves: number;
}

const PATIENCE = 12;

/** Plays a level from its start, each move a second after the last. */
export async function playThrough(play: SkarnGame, level: number, order: string[], lit = false): Promise<Ending> {
  const rest = async (seconds: number) => {
    for (let left = seconds * 60; left > 0 && play.isGame && !play.flow?.isKaGuan; left--) await game.run();
  };
  play.jumpToLevel(level);
  await game.until(() => play.isGame && play.level === level);
  await game.run(0.1);
  // In the first levels the hand would let only the right pin move.
  play.onGuideEnd();
  if (lit) for (const { guideNode, node } of play.boxList) if (guideNode !== node) await game.tap(guideNode);
  let moves = 0;
  for (const one of order) {
    if (!play.isGame) break;
    await step(play, one, 0);
    await rest(1);
    moves++;
  }
  await rest(PATIENCE);
  return { end: play.isGame ? 'stuck' : play.isWin ? 'won' : 'lost', moves };
}

/** Every pin of a level, moved as it can be moved first. */
export const pinsOf = (pins: Record<string, { push?: boolean }>): string[] =>
  Object.entries(pins).map(([name, { push }]) => (push ? `${name} in` : name));

/** How often a level is won by moving every pin once, over all orders; those that begin alike are played once. */
export async function luck(play: SkarnGame, level: number, pins: string[], lit: boolean): Promise<number> {
  const played = new Map<string, Ending>();
  const wins = async (first: string[], rest: string[]): Promise<number> => {
    const order = [...first, ...rest];
    const known = played.get(order.join()) ?? (await playThrough(play, level, order, lit));
    played.set(order.join(), known);
    if (known.moves <= first.length || !rest.length) return Number(known.end === 'won');
    let sum = 0;
    for (const next of rest)
      sum += await wins(
        [...first, next],
        rest.filter((one) => one !== next),
      );
    return sum / rest.length;
  };
  return wins([], pins);
}
