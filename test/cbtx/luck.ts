import type { Plan } from '../../src/cbtx/game/define/plan.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { game } from '../../src/engine/headless.ts';
import { runs, step } from './play.ts';

export interface Ending {
  end: 'won' | 'lost' | 'open';
  /** The moves until then. */
  moves: number;
}

const PATIENCE = 12;

/** Plays a level from its start; the pause between two moves is in seconds, without one all comes to rest. */
export async function playThrough(play: SkarnGame, level: number, order: string[], pause = 0): Promise<Ending> {
  const rest = async (seconds: number) => {
    for (let left = seconds * 60; left > 0 && play.isGame; left--) await game.run();
  };
  /** What a pin has let go needs a moment to run. */
  const calm = async () => {
    for (let still = 0, left = PATIENCE * 60; still < 20 && left > 0 && play.isGame; left--) {
      await game.run();
      still = runs(play) ? 0 : still + 1;
    }
  };
  play.jumpToLevel(level);
  await game.until(() => play.isGame && play.level === level);
  await game.run(0.1);
  // The hand of the first levels would let only the right pin move.
  play.onGuideEnd();
  let moves = 0;
  for (const one of order) {
    if (!play.isGame) break;
    await step(play, one, 0);
    await (pause ? rest(pause) : calm());
    moves++;
  }
  await calm();
  return { end: play.isGame ? 'open' : play.isWin ? 'won' : 'lost', moves };
}

/** What can still be moved: every pin and every dark fire. */
const movesIn = ({ needleList, boxList }: SkarnGame, { pins }: Plan, done: string[]): string[] => [
  ...needleList
    .filter(({ isDeath }) => !isDeath)
    .map(({ node: { name } }) => (pins[name].push && !done.includes(`${name} in`) ? `${name} in` : name)),
  ...boxList.filter(({ canBeLit }) => canBeLit).map(({ node }) => node.name),
];

/** All that tells one situation in a level from another. */
const situation = ({ needleList, boxList, flow, levelGame }: SkarnGame): string =>
  JSON.stringify([
    needleList.map(({ node, isDeath }) => isDeath || [Math.round(node.x / 8), Math.round(node.y / 8)]),
    boxList.map(({ isActFire, isActive }) => [isActFire, isActive]),
    flow?.movePointList.map(({ node, isBlock }) => `${Math.round(node.x)} ${Math.round(node.y)} ${isBlock}`).sort(),
    levelGame?.points.childCount,
  ]);

export interface Ways {
  /** How often whoever moves whatever comes to hand wins. */
  luck: number;
  /** The shortest way to win. */
  best: string[] | null;
  /** What comes of each first move: how often luck wins from there. */
  first: Record<string, number>;
}

/** Plays every way through a level. */
export async function explore(play: SkarnGame, level: number, plan: Plan): Promise<Ways> {
  const known = new Map<string, Ways>();
  const from = async (order: string[]): Promise<Ways> => {
    const { end } = await playThrough(play, level, order);
    if (end !== 'open') return { luck: end === 'won' ? 1 : 0, best: end === 'won' ? [] : null, first: {} };
    const here = situation(play);
    const found = known.get(here);
    if (found) return found;
    const moves = movesIn(play, plan, order);
    const ways: Ways = { luck: 0, best: null, first: {} };
    known.set(here, ways);
    for (const one of moves) {
      const { luck, best } = await from([...order, one]);
      ways.first[one] = luck;
      ways.luck += luck / moves.length;
      if (best && (!ways.best || best.length + 1 < ways.best.length)) ways.best = [one, ...best];
    }
    return ways;
  };
  return from([]);
}
