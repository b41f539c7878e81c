const LEVELS = { debug: 0, info: 1, warn: 2, error: 3 } as const;
type Level = keyof typeof LEVELS;

const COLOURS: Record<Level, string> = {
  debug: '',
  info: '\u001B[94m',
  warn: '\u001B[93m',
  error: '\u001B[91m',
};
const LOWEST: Level = 'debug';

const writer =
  (level: Level) =>
  (...parts: unknown[]) => {
    if (LEVELS[level] < LEVELS[LOWEST]) return;
    const colour = COLOURS[level];
    // oxlint-disable-next-line no-console -- the one place that writes to the console
    console.log(...(colour ? [colour, ...parts, '\u001B[0m'] : parts));
  };

/** The console, by level. */
export const log = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
};
