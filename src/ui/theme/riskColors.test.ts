import { legacyColors } from './legacyColors';
import { getRiskRatingColor, getSelectPortfolioRiskColor } from './riskColors';

test('as many sections are lit as the rating says, in its colour', () => {
  const { DI_SERRIA_ORANGE: lit, WHITE: unlit } = legacyColors;
  expect(Object.values(getRiskRatingColor(3) ?? {})).toEqual([lit, lit, lit, unlit, unlit]);
  expect(Object.values(getSelectPortfolioRiskColor('5') ?? {})).toEqual(Array(5).fill('#EF6A6E'));
  expect(getRiskRatingColor(0)).toBeUndefined();
});
