/** Prints how often random moves win the rescue levels: `npm run difficulty`. */
import { readArgs, stop } from './args.ts';
import { openSource } from './serve.ts';

const USAGE = `npm run difficulty -- 50 59    analyses levels 50 to 59 of the rescue game
                   -- 50       analyses one level; without numbers, all levels`;
const { positionals } = readArgs(USAGE, {});

const server = await openSource();
const load = (file: string) => server.ssrLoadModule(`/${file}.ts`);
const { explore, playThrough } = (await load('test/cbtx/difficulty')) as typeof import('../test/cbtx/difficulty.ts');
const { start } = (await load('test/cbtx/play')) as typeof import('../test/cbtx/play.ts');
const { numbers, readLevel } = (await load('test/cbtx/levels')) as typeof import('../test/cbtx/levels.ts');

const [from = 1, to = positionals.length ? from : numbers.length] = positionals.map(Number);
if (!numbers.includes(from) || !numbers.includes(to)) stop(`The level numbers are 1 to ${numbers.length}.\n${USAGE}`);
const play = await start('Main');
for (let level = from; level <= to; level++) {
  const plan = await readLevel(level);
  const ends = [];
  for (const pause of [0.3, 1, 5]) ends.push((await playThrough(play, level, plan.guide, pause)).end);
  const { winChance, shortestSolution, chanceByFirstMove } = await explore(play, level, plan);
  const share = (part: number) => `${Math.round(part * 100)} %`;
  process.stdout.write(
    `${level}: guide "${plan.guide.join(', ')}" ${ends.join(' ')}; shortest "${shortestSolution?.join(', ') ?? 'none'}"; random moves win ${share(winChance)}\n` +
      `   ${Object.entries(chanceByFirstMove)
        .map(([move, part]) => `${move} ${share(part)}`)
        .join(', ')}\n`,
  );
}
process.exit(0);
