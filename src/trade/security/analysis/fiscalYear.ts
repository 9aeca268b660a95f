const thisYear = () => new Date().getFullYear();

/** "FY26"; "FY27E" for a year that is still an estimate. */
export const formatYear = (year: number) => `FY${year - 2000}${year > thisYear() ? 'E' : ''}`;

/** The current year, or the first if the list doesn't have it. */
export const getStartIndex = (years: readonly { year: number }[] = []) =>
  Math.max(
    0,
    years.findIndex(({ year }) => year === thisYear()),
  );
