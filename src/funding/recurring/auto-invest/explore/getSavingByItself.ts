/** What has been put aside after so many years, without any return. */
export const getSavingByItself = (lumpSum: number, monthly: number, years: number) =>
  lumpSum + monthly * 12 * years;
