import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Returns the command's arguments, or prints `usage` and exits if they are wrong. */
export function readArgs<const T extends NonNullable<ParseArgsConfig['options']>>(usage: string, options: T) {
  if (process.argv.includes('--help')) {
    console.log(usage);
    process.exit();
  }
  try {
    return parseArgs({ options, allowPositionals: true });
  } catch (error) {
    return stop(`${(error as Error).message}\n${usage}`);
  }
}

export function stop(why: string): never {
  console.error(why);
  process.exit(1);
}
