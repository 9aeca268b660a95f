import { getContractName } from './contractNames';
import { calculateBreakeven } from './payoff';
import { getExtremes, STRATEGIES } from './strategies';

const round = (value: number) => Math.round(value * 100) / 100 + 0;

it.each([
  ['BUY', 'CALL', 100, 5, 98, '105,5 112.7,12.7', '97.3,0 100,0 105,5', 5],
  ['SELL', 'CALL', 100, 5, 98, '97.3,0 100,0 105,-5', '105,-5 112.7,-12.7', -5],
  ['BUY', 'PUT', 100, 5, 102, '86.6,8.4 95,0', '95,0 100,-5 103.4,-5', 0],
  ['SELL', 'PUT', 100, 5, 102, '95,0 100,5 103.4,5', '86.6,-8.4 95,0', 0],
  ['BUY', 'CALL', 100, 5, 120, '105,5 121.5,21.5', '88.5,0 100,0 105,5', 5],
  ['BUY', 'PUT', 100, 5, 80, '77,18 95,0', '95,0 100,-5 113,-5', 0],
  ['BUY', 'CALL', 1, 2, 0.1, '3,2 6.19,5.19', '0,0 1,0 3,2', 2],
] as const)(
  'plots %s %s at %d for %d with the shares at %d',
  (side, type, strike, premium, price, profit, loss, xAxis) => {
    const { breakevenPrice } = calculateBreakeven(strike, premium, type, price);
    const plot = STRATEGIES[side][type].plot(breakevenPrice, strike, price, premium);
    const lines = [plot.profitPlot, plot.lossPlot];
    const written = lines.map((line) =>
      line.map(({ x, y }) => `${round(x)},${round(y)}`).join(' '),
    );
    expect([...written, plot.xAxis]).toEqual([profit, loss, xAxis]);
    const prices = lines.flat().map(({ x }) => x);
    expect(plot.xRange).toEqual([Math.min(...prices), Math.max(...prices)]);
  },
);

it.each([
  ['CALL', 7.14],
  ['PUT', -3.06],
] as const)('tells the move to the breakeven of a %s', (type, percent) => {
  expect(round(calculateBreakeven(100, 5, type, 98).breakevenPercentage)).toBe(percent);
});

it.each([
  ['BUY', 'CALL', Infinity, 115],
  ['SELL', 'CALL', 115, Infinity],
  ['BUY', 'PUT', 9885, 115],
  ['SELL', 'PUT', 115, 9885],
] as const)('tells the most that %s %s brings and costs', (side, type, maxProfit, maxLoss) => {
  expect(getExtremes(side, type, 100, 1.15)).toEqual({ maxProfit, maxLoss });
});

it('names a contract on one line or two, however its strike was written', () => {
  const put = {
    underlyingTicker: 'AAPL',
    type: 'PUT',
    strikePrice: '242.5000',
    expirationDate: '2026-03-20',
  } as const;
  expect(getContractName(put)).toBe('AAPL • 242.50 Put • 20 Mar 2026');
  expect(getContractName(put, true)).toBe('AAPL 242.50 Put\n20 Mar 2026');
});
