const fromHost = async (): Promise<Record<string, string | undefined>> => {
  try {
    return await (await fetch('settings.json')).json();
  } catch {
    return {};
  }
};

const fromEnvironment = (): Record<string, string | undefined> =>
  Object.fromEntries(Object.entries(import.meta.env).map(([name, value]) => [name.replace(/^VITE_/, ''), value]));

/**
 * Channel, addresses, keys and ids come from `settings.json` beside the page, so that none is in the build.
 * Headless, they come from the environment, as VITE_ and the name.
 */
const given = import.meta.env.SSR ? fromEnvironment() : await fromHost();

export const setting = (name: string, standard = ''): string => given[name] || standard;

/** Where the game service answers; ends with a slash. */
export const SERVICE = {
  test: setting('SERVICE_TEST', 'service/'),
  release: setting('SERVICE', 'service/'),
};
