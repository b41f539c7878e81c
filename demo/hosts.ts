/** The servers that the demo stands in for. The app's tests read their names here too. */
export const hosts = {
  /** The merchant's online store, with its Storefront API and its web pages. */
  shop: 'quenlo-demo.myshopify.com',
  /** For merchants to look at: a shop with goods of its own, one with an old design, and one that sells in yen. */
  garden: 'moss-fern.myshopify.com',
  harbor: 'old-harbor.myshopify.com',
  kumo: 'kumo-paper.myshopify.com',
  /** Sign-in pages and API of the new customer accounts. */
  accounts: 'accounts.quenlo.test',
  /** Quenlo's own APIs, for shoppers and for merchants. */
  api: 'api.quenlo.test',
  /** The shop's outside apps. */
  proxy: 'proxy.quenlo.test',
  /** What these apps answer by themselves. */
  apps: 'apps.quenlo.test',
  /** Pictures and videos. */
  cdn: 'cdn.quenlo.test',
  /** Icons of tabs and shortcuts. */
  icons: 'icons.quenlo.test',
  /** New versions of the app … */
  updates: 'updates.quenlo.test',
  /** … and the store that it came from. */
  appStore: 'itunes.apple.com',
  /** Finds addresses and measures the way to them. */
  places: 'places.quenlo.test',
  /** What the outside analytics services would hear from a phone … */
  analytics: 'analytics.quenlo.test',
  /** … and the one whose API the app calls itself. */
  klaviyo: 'a.klaviyo.com',
  assistant: 'assistant.quenlo.test',
  /** Films on other companies' players. */
  youtube: 'www.youtube.com',
  dailymotion: 'geo.dailymotion.com',
  tiktok: 'www.tiktok.com',
  fonts: 'fonts.googleapis.com',
} as const;

/** The nine characters with which the app signs its request for the cloud settings. */
export const cloudSecret = 'demo-shop';
