/** The fields of the points that the analysis graphs plot. */
export const DATA_CONFIG = { date: 'x', value: 'y', displayDate: 'date' } as const;
