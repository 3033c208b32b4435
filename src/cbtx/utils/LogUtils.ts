import { eLogLevel } from '../common/ConstDefine.ts';

let threshold = eLogLevel.Load;

/** Returns the name of the file that called the logger. */
function caller(): string {
  const line =
    new Error().stack
      ?.split('\n')
      .slice(1)
      .find((one) => !one.includes('LogUtils')) ?? '';
  return line.slice(line.lastIndexOf('/') + 1).split('.')[0];
}

const printer =
  (level: eLogLevel, name: string, channel: 'info' | 'log' | 'warn' | 'error', color: string) =>
  (...words: unknown[]): void => {
    if (threshold <= level) console[channel](`%c[${name}][${caller()}] --> `, `color:${color}`, ...words);
  };

export const LogUtils = {
  setLogLevel(level: eLogLevel): void {
    threshold = level;
  },
  low: printer(eLogLevel.Low, 'Low', 'info', '#B8B8B8'),
  load: printer(eLogLevel.Load, 'Load', 'info', '#00570A'),
  info: printer(eLogLevel.Info, 'Info', 'info', '#0C1CCF'),
  log: printer(eLogLevel.Log, 'Log', 'log', '#000000'),
  warn: printer(eLogLevel.Warn, 'Warn', 'warn', '#5C3C00'),
  error: printer(eLogLevel.Error, 'Error', 'error', '#FF0000'),
  important: printer(eLogLevel.Error, 'Important', 'error', '#FF0000'),
};
