interface Keys {
  apiKey: string;
  siteId: string;
}
interface Identity {
  userId: string;
  traits: Record<string, unknown>;
}

/** A message as Android's messaging service hands it over. */
export interface RemoteMessage {
  data?: Record<string, unknown> | null;
  messageId?: string | null;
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
  /** Shows a message that the service has sent, and counts it. Tells whether it was one. */
  async show(message: RemoteMessage): Promise<boolean> {
    if (!message.data?.['CIO-Delivery-ID']) return false;
    const { CustomerIO } = await import('customerio-reactnative');
    return CustomerIO.pushMessaging.onMessageReceived(message);
  },
};
