interface StorePages {
  /** Bare ids or handles. */
  collections?: string[];
  tags?: string[];
}

/** Shops, by domain, whose products of these collections or tags open the page of their online store. */
export const onlineStorePageShops: Record<string, StorePages | undefined> = {};
