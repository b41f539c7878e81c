/**
 * For what only one tab of a browser may do at a time, under a name that all of them use. Phones have no tabs.
 */
export const inOneTab = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> =>
  work();
