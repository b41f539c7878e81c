// What the demo remembers while it runs. It hangs on the process, so it outlives a reload of these files.
const home = globalThis as typeof globalThis & { demoState?: Map<string, unknown> };
const state = (home.demoState ??= new Map());

/** The value kept under a name, made at its first use and after each reset. Ask for it anew each time. */
export const kept = <T>(name: string, make: () => T): T => {
  if (!state.has(name)) state.set(name, make());
  return state.get(name) as T;
};

/** Forgets everything: carts, customers, wishlists, rules and the log of requests. */
export const reset = () => state.clear();
