interface PageArguments {
  first?: number | null;
  last?: number | null;
  after?: string | null;
  before?: string | null;
  reverse?: boolean | null;
}

const cursor = (position: number) => Buffer.from(`position:${position}`).toString('base64url');
const position = (text: string) => {
  const found = /^position:(\d+)$/.exec(Buffer.from(text, 'base64url').toString());
  if (!found) throw new Error(`Invalid cursor for current pagination sort: ${text}`);
  return Number(found[1]);
};

/** One page of a list, as every connection of the APIs gives it. */
export const paged = <Item>(all: readonly Item[], wanted: PageArguments = {}) => {
  const list = wanted.reverse ? all.toReversed() : all;
  const from = wanted.after ? position(wanted.after) + 1 : 0;
  const to = wanted.before ? position(wanted.before) : list.length;
  const start = wanted.last ? Math.max(from, to - wanted.last) : from;
  const size = wanted.first ?? wanted.last ?? 20;
  if (size > 250) throw new Error('first cannot exceed 250');
  const nodes = list.slice(start, Math.min(to, start + size));
  const end = start + nodes.length;
  return {
    nodes,
    edges: nodes.map((node, index) => ({ node, cursor: cursor(start + index) })),
    totalCount: list.length,
    pageInfo: {
      hasNextPage: end < list.length,
      hasPreviousPage: start > 0,
      startCursor: nodes.length ? cursor(start) : null,
      endCursor: nodes.length ? cursor(end - 1) : null,
    },
  };
};
