/** What signed-in customers pay less for this week. The cart takes it off by itself. */
export const campaign = {
  title: { en: 'Member week: 15% off', de: 'Mitgliederwoche: 15 % Rabatt' },
  percentage: 15,
  handles: ['paper-pendant', 'jute-rug', 'round-mirror', 'wall-clock'],
};
