const chevron = (points: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="18" height="18" viewBox="0 0 18 18"><path d="${points}"/></svg>`;

export const calendarArrowLeft = chevron(
  'M11.780 3.970a.75.75 0 0 1 0 1.060L7.810 9l3.970 3.970a.75.75 0 1 1-1.060 1.060l-4.500-4.500a.75.75 0 0 1 0-1.060l4.500-4.500a.75.75 0 0 1 1.060 0z',
);
export const calendarArrowRight = chevron(
  'M6.220 3.970a.75.75 0 0 0 0 1.060L10.190 9l-3.970 3.970a.75.75 0 1 0 1.060 1.060l4.500-4.500a.75.75 0 0 0 0-1.060l-4.500-4.500a.75.75 0 0 0-1.060 0z',
);
