const given: Record<string, string | undefined> = { ...import.meta.env };

/** What a build is given from outside, as VITE_ and the name in the environment or in a file `.env.local`. */
export const setting = (name: string, standard = ''): string => given[`VITE_${name}`] || standard;

/** Where the game service answers; ends with a slash. */
export const SERVICE = {
  test: setting('SERVICE_TEST', 'service/'),
  release: setting('SERVICE', 'service/'),
};
