import {
  QueryCache,
  type Query,
  type QueryCacheNotifyEvent,
  type QueryClient,
} from '@tanstack/react-query';

// oxlint-disable-next-line typescript/no-explicit-any -- queries of all kinds
export type AnyQuery = Query<any, any, any, any>;

/** Knows what is being drawn right now, and from which answers. */
export class WatchedQueryCache extends QueryCache {
  private readonly drawn = new Set<AnyQuery>();

  // Every drawing of a component that reads a query comes by here.
  // oxlint-disable-next-line typescript/no-explicit-any -- as of all queries
  override build(client: QueryClient, options: any, state?: any): any {
    const query = super.build(client, options, state);
    if (this.drawn.size === 0) setTimeout(() => this.drawn.clear());
    this.drawn.add(query);
    return query;
  }

  /**
   * Drawing a component changes no query. If it were told, the screens that rest below would be drawn again, which
   * breaks off a drawing that takes long: that one would begin anew, tell it again, and never end.
   */
  override notify(event: QueryCacheNotifyEvent) {
    if (!/^observer(Options|Results)Updated$/.test(event.type)) super.notify(event);
  }

  /**
   * For a page that breaks, at that moment: the result gives what it had read. That is what was asked for in
   * the same drawing, and what nobody reads any more once the page is gone.
   */
  noteReads() {
    const drawn = [...this.drawn];
    const inUse = this.findAll({ type: 'active' });
    return () => [...new Set([...drawn, ...inUse.filter((query) => !query.isActive())])];
  }
}
