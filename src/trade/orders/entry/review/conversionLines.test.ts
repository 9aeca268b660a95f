import { getConversionLines } from './conversionLines';

const rate = { '(SGD, USD)': '0.74' };

it.each([
  ['changes the other currency', { USD: '10', SGD: '1350' }, rate, ['S$1,350.00 = US$999.00']],
  ['cuts, and never rounds up', { SGD: '10.019' }, rate, ['S$10.01 = US$7.41']],
  [
    'names only the amount without a rate',
    { SGD: '1350' },
    { '(USD, SGD)': '1.35' },
    ['S$1,350.00'],
  ],
  ['leaves out a currency that is not drawn on', { USD: '10', SGD: '0' }, rate, []],
])('%s', (_, estimatedFundsUsed, fxRatesMap, lines) => {
  expect(getConversionLines({ estimatedFundsUsed, fxRatesMap }, 'USD')).toEqual(lines);
});
