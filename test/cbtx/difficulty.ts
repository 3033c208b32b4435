import type { Plan } from '../../src/cbtx/game/define/plan.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { game } from '../../src/engine/headless.ts';
import { isFlowing, playStep } from './play.ts';

export interface Ending {
  end: 'won' | 'lost' | 'open';
  moves: number;
}

const MAX_SETTLE_SECONDS = 12;

/** Plays moves in a level. With `pause` 0, the next move starts when all liquids rest. */
export async function playThrough(play: SkarnGame, level: number, order: string[], pause = 0): Promise<Ending> {
  const rest = async (seconds: number) => {
    for (let left = seconds * 60; left > 0 && play.isGame; left--) await game.run();
  };
  /** Waits until no liquid has moved for 20 frames. */
  const calm = async () => {
    for (let still = 0, left = MAX_SETTLE_SECONDS * 60; still < 20 && left > 0 && play.isGame; left--) {
      await game.run();
      still = isFlowing(play) ? 0 : still + 1;
    }
  };
  play.jumpToLevel(level);
  await game.until(() => play.isGame && play.level === level);
  await game.run(0.1);
  // End the tutorial, as it blocks all pins but one.
  play.onGuideEnd();
  let moves = 0;
  for (const one of order) {
    if (!play.isGame) break;
    await playStep(play, one, 0);
    await (pause ? rest(pause) : calm());
    moves++;
  }
  await calm();
  return { end: play.isGame ? 'open' : play.isWin ? 'won' : 'lost', moves };
}

/** Returns the pins that can still be moved and the fires that can be lit. */
const movesIn = ({ needleList, boxList }: SkarnGame, { pins }: Plan, done: string[]): string[] => [
  ...needleList
    .filter(({ isDeath }) => !isDeath)
    .map(({ node: { name } }) => (pins[name].push && !done.includes(`${name} in`) ? `${name} in` : name)),
  ...boxList.filter(({ canBeLit }) => canBeLit).map(({ node }) => node.name),
];

/** Describes the state of a level. Equal states have equal texts. */
const stateKey = ({ needleList, boxList, flow, levelGame }: SkarnGame): string =>
  JSON.stringify([
    needleList.map(({ node, isDeath }) => isDeath || [Math.round(node.x / 8), Math.round(node.y / 8)]),
    boxList.map(({ isActFire, isActive }) => [isActFire, isActive]),
    flow?.movePointList.map(({ node, isBlock }) => `${Math.round(node.x)} ${Math.round(node.y)} ${isBlock}`).sort(),
    levelGame?.points.childCount,
  ]);

export interface Exploration {
  /** Probability that random moves solve the level. */
  winChance: number;
  shortestSolution: string[] | null;
  chanceByFirstMove: Record<string, number>;
}

/** Tries all orders of moves in a level. */
export async function explore(play: SkarnGame, level: number, plan: Plan): Promise<Exploration> {
  const known = new Map<string, Exploration>();
  const from = async (order: string[]): Promise<Exploration> => {
    const { end } = await playThrough(play, level, order);
    if (end !== 'open')
      return { winChance: end === 'won' ? 1 : 0, shortestSolution: end === 'won' ? [] : null, chanceByFirstMove: {} };
    const here = stateKey(play);
    const found = known.get(here);
    if (found) return found;
    const moves = movesIn(play, plan, order);
    const ways: Exploration = { winChance: 0, shortestSolution: null, chanceByFirstMove: {} };
    known.set(here, ways);
    for (const one of moves) {
      const { winChance, shortestSolution } = await from([...order, one]);
      ways.chanceByFirstMove[one] = winChance;
      ways.winChance += winChance / moves.length;
      if (shortestSolution && (!ways.shortestSolution || shortestSolution.length + 1 < ways.shortestSolution.length))
        ways.shortestSolution = [one, ...shortestSolution];
    }
    return ways;
  };
  return from([]);
}
