/**
 * Takes the place of the sheets' package, whose own stand-in draws what a sheet holds at once:
 * `jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/testing/openSheets'))`.
 */
module.exports = {
  ...require('@gorhom/bottom-sheet/mock'),
  useBottomSheetModalInternal: () => null,
};

export {};
