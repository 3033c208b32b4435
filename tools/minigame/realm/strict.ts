/** Members of each interface in the official types, by the interface's name. The build of the realm fills this in. */
declare const DOCUMENTED: Record<string, string[]>;
export const documented = DOCUMENTED;

const log = console.error.bind(console);
const reported = new Set<string>();

/** Reports a fault of the game, once. Tests fail if the console shows an error. */
export function report(fault: string): void {
  if (!reported.has(fault)) log(`[realm] ${fault}`);
  reported.add(fault);
}

type Listener = (...what: unknown[]) => void;

/** Members of an object. The official types have generic functions, which no simple function matches. */
type Members<T> = {
  [K in keyof T]?: T[K] extends (...values: infer A) => infer R ? (...values: A) => R | undefined : T[K];
};

export interface Made<T> {
  object: T;
  /** Calls the listeners of an event such as "Error", which `onError` adds. */
  emit(event: string, ...what: unknown[]): void;
}

/** Creates an object of the runtime. Adds its documented event functions, and reports access to unknown members. */
export function make<T extends object>(kind: string, members: Members<T>): Made<T> {
  const known = documented[kind];
  const listeners = new Map<string, Set<Listener>>();
  const all = members as Record<string | symbol, unknown>;
  for (const member of known) {
    const [, way, event] = /^(on|off)([A-Z].*)$/.exec(member) ?? [];
    if (!way || member in all) continue;
    const heard = listeners.get(event) ?? new Set();
    listeners.set(event, heard);
    all[member] = (listener?: Listener) => {
      if (way === 'on' && listener) heard.add(listener);
      else if (listener) heard.delete(listener);
      else heard.clear();
    };
  }
  const check = (member: string | symbol): void => {
    // JavaScript itself looks for `then` when an object is the result of a promise.
    if (typeof member !== 'string' || member === 'then' || member in all) return;
    if (!known.includes(member)) report(`${kind}.${member} is not documented`);
    else if (!missing.has(`${kind}.${member}`)) console.warn(`[realm] ${kind}.${member} is documented, but not built`);
  };
  const object = new Proxy(all, {
    get(_, member, caller) {
      check(member);
      if (caller !== object) report(`${kind}.${String(member)} may not work on another object`);
      return all[member];
    },
    set(_, member, value) {
      check(member);
      all[member] = value;
      return true;
    },
  });
  return {
    object: object as T,
    emit(event, ...what) {
      for (const listener of listeners.get(event) ?? []) listener(...what);
    },
  };
}

/** Paths of functions that the simulated phone lacks, such as "Wx.loadFont". */
const missing = new Set<string>();

/** Removes functions by their paths. `roots` holds the objects with which the paths begin. */
export function removeMembers(paths: string[], roots: object): void {
  for (const path of paths) {
    missing.add(path);
    const names = path.split('.');
    const last = names.pop() as string;
    const holder = names.reduce<object | undefined>((top, name) => top?.[name as keyof object], roots);
    if (!holder || !Reflect.deleteProperty(holder, last)) report(`can't remove ${path}`);
  }
}

interface Callbacks {
  success?(result: object): void;
  fail?(result: object): void;
  complete?(result: object): void;
}

/** Reports the result of `work` to the callbacks that the game has passed to a function of the runtime. */
export async function settle(
  name: string,
  how: object | undefined,
  work: () => object | Promise<object>,
): Promise<void> {
  const { success, fail, complete } = (how ?? {}) as Callbacks;
  const [callback, result] = await Promise.resolve()
    .then(work)
    .then(
      (result) => [success, { errMsg: `${name}:ok`, ...result }] as const,
      (error) => [fail, { errMsg: `${name}:fail ${error.message}` }] as const,
    );
  callback?.(result);
  complete?.(result);
}
