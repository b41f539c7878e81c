interface Keys {
  apiKey: string;
  siteId: string;
}
interface Identity {
  userId: string;
  traits: Record<string, unknown>;
}

/** The marketing service's client; its code is loaded when it is first used. */
export const marketingService = {
  async initialize({ apiKey, siteId }: Keys) {
    const { CioLogLevel, CioRegion, CustomerIO, PushClickBehaviorAndroid } =
      await import('customerio-reactnative');
    await CustomerIO.initialize({
      cdpApiKey: apiKey,
      migrationSiteId: siteId,
      region: CioRegion.US,
      logLevel: CioLogLevel.None,
      trackApplicationLifecycleEvents: true,
      inApp: { siteId },
      push: { android: { pushClickBehavior: PushClickBehaviorAndroid.ActivityPreventRestart } },
    });
  },
  async identify(identity: Identity) {
    const { CustomerIO } = await import('customerio-reactnative');
    await CustomerIO.identify(identity);
  },
};
