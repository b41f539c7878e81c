/** The loyalty programme's settings, as its app gives them to every visitor. */
export const loyaltySettings = {
  tierEnabled: true,
  referralEnabled: true,
  // the usual words, in every language
  pointBranding: { singular: '', plural: '' },
  widget: {
    // the app's own titles fit this shop
    translationSettings: {},
    pointCalculatorSettings: {
      productDetail: { status: true, colorSchemeType: 'default' },
      cartPage: { status: true },
    },
  },
  referral: {
    sharingOptions: [
      { channel: 'facebook', enabled: true, title: '', body: '' },
      {
        channel: 'x',
        enabled: true,
        title: {
          en: 'I shop at Linden & Loft, and this is $10 for your first order:',
          de: 'Ich kaufe gern bei Linden & Loft. Hier sind 10 $ für deine erste Bestellung:',
        },
        body: '',
      },
      {
        channel: 'email',
        enabled: true,
        title: { en: '$10 for you at Linden & Loft', de: '10 $ für dich bei Linden & Loft' },
        body: {
          en: 'I love the things that they make, and I think you will, too.',
          de: 'Ich mag sehr, was dort entsteht, und ich glaube, du auch.',
        },
      },
    ],
  },
  gamify: { dailyLogin: true, spinWheel: true, orderStreak: true },
};

/** Points for each dollar of an order, before the bonus of the customer's tier. */
export const pointsPerDollar = 5;

interface Membership {
  /** "excluded" for people whom the shop keeps out of the programme. */
  type?: 'excluded';
  referralCode?: string;
  birthday?: string;
  /** Events of the rules that have given their points. */
  earned?: string[];
  /** Ids of the options that points were spent on; the first code of them has been used. */
  redeemed?: number[];
}

/** What members did before the demo began, beside their orders. By email; whoever is missing here has just joined. */
export const memberships: Record<string, Membership> = {
  'ada@quenlo.test': {
    referralCode: 'ADA-LINDEN',
    earned: ['complete_profile', 'follow_instagram'],
    redeemed: [3, 1],
  },
  'nora@quenlo.test': {
    referralCode: 'NORA',
    birthday: '1988-04-12',
    earned: ['complete_profile', 'subscribe_newsletter', 'enable_notification'],
    redeemed: [2, 4, 3, 1, 1, 2, 3, 4, 1, 2, 3, 1],
  },
  'otto@quenlo.test': { type: 'excluded' },
};
