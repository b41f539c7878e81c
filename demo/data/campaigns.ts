/** What the merchant of the first shop has written to customers, the newest first. */
export const manualTexts: { title: string; message: string; redirect_to: string }[] = [
  {
    title: 'Linen weekend 🌿',
    message: 'Shirts, sheets and aprons in washed linen: 20% off until Sunday night.',
    redirect_to: 'screen=collections',
  },
  {
    title: 'The kettle is back',
    message: 'You asked, our potter fired the kiln again. The first forty are on their way.',
    redirect_to: 'screen=products',
  },
  {
    title: 'New on the shelf: glass carafes',
    message: 'Mouth-blown in small batches, no two alike. See them before they travel on.',
    redirect_to: 'screen=products',
  },
  {
    title: 'Free shipping, today only 📦',
    message: 'No code, no minimum. Whatever you put into the cart before midnight ships for free.',
    redirect_to: 'screen=cart',
  },
  {
    title: 'What would you keep?',
    message: 'Your wishlist has room for more. Hearts help us to decide what we make next.',
    redirect_to: 'screen=wishlist',
  },
  {
    title: 'A letter from the workshop',
    message:
      'How a brass pen is turned, why it takes a whole day, and what the shavings become afterwards. A short read with many pictures for a slow evening.',
    redirect_to: 'screen=notifications',
  },
];

/** What the server sends by itself. */
export const automatedTexts = [
  {
    auto_type: 'welcome_new_user',
    status: 'in_progress',
    title: 'Welcome to Linden & Loft',
    message: 'Good to have you. Here is 10% off your first order: WELCOME10',
    timer: '2',
    time_unit: 'minute',
  },
  {
    auto_type: 'abandoned_cart',
    status: 'in_progress',
    title: 'Your basket is waiting',
    message: 'We kept your things for you. They go back on the shelf tomorrow.',
    timer: '3',
    time_unit: 'hour',
  },
  {
    auto_type: 'abandoned_cart',
    status: 'draft',
    title: 'Still thinking about it?',
    message: 'Sleep on it. Shipping is on us until Friday.',
    timer: '1',
    time_unit: 'day',
  },
  {
    auto_type: 'inactive_user',
    status: 'draft',
    title: 'It has been a while',
    message: 'See what is new since your last visit.',
    timer: '30',
    time_unit: 'day',
  },
  {
    auto_type: 'custom',
    status: 'in_progress',
    title: 'For our tea drinkers',
    message: 'First flush has arrived. You hear of it a day before everyone else.',
    segment_name: 'Bought tea twice',
  },
  {
    auto_type: 'custom',
    status: 'draft',
    title: 'Thank you, neighbours',
    message: 'Pick up your order at the workshop and stay for a coffee.',
  },
] as const;
