import { OptionTypeEnum } from '@/constants/trade';

/** `x` is a price of the underlying at expiry. */
export interface PlotPoint {
  x: number;
  y: number;
}

export interface PayoffPlot {
  profitPlot: PlotPoint[];
  lossPlot: PlotPoint[];
  /** The `y` at which there is neither profit nor loss. */
  xAxis: number;
  xRange: [left: number, right: number];
}

/** The range reaches `reference`. The premium is that of one share, and must be above 0. */
export type PlotPayoff = (
  breakeven: number,
  strike: number,
  reference: number,
  premium: number,
) => PayoffPlot;

/** The percentage is the move of `price` that reaches the breakeven. */
export function calculateBreakeven(
  strike: number,
  premium: number,
  type: OptionTypeEnum,
  price: number,
) {
  const breakevenPrice = type === OptionTypeEnum.CALL ? strike + premium : strike - premium;
  return { breakevenPrice, breakevenPercentage: ((breakevenPrice - price) / price) * 100 };
}

const at = (x: number, y: number): PlotPoint => ({ x, y });

const around = (middle: number, reach: number): PayoffPlot['xRange'] => [
  Math.max(middle - reach, 0),
  middle + reach,
];

/** A call is drawn by its value at expiry, which at the breakeven is the premium: paid, or negative if received. */
function plotCall(breakeven: number, strike: number, reference: number, xAxis: number) {
  const reach = Math.max(breakeven - Math.min(strike, reference), reference - breakeven) * 1.1;
  const xRange = around(breakeven, reach);
  const [left, right] = xRange;
  const last = (xAxis * (reach + breakeven - strike)) / (breakeven - strike);
  return {
    below: [at(left, 0), at(strike, 0), at(breakeven, xAxis)],
    above: [at(breakeven, xAxis), at(right, last)],
    xAxis,
    xRange,
  };
}

/** A put is drawn by its profit or loss, which from the strike upwards is `unexercised`. */
function plotPut(breakeven: number, strike: number, reference: number, unexercised: number) {
  const reach = Math.max(breakeven - reference, Math.max(strike, reference) - breakeven) * 1.2;
  const xRange = around(breakeven, reach);
  const [left, right] = xRange;
  const first = (unexercised * (breakeven - left)) / (breakeven - strike);
  return {
    below: [at(left, first), at(breakeven, 0)],
    above: [at(breakeven, 0), at(strike, unexercised), at(right, unexercised)],
    xAxis: 0,
    xRange,
  };
}

type Halves = ReturnType<typeof plotCall>;

const gainsAbove = ({ below, above, ...axes }: Halves) => ({
  profitPlot: above,
  lossPlot: below,
  ...axes,
});
const gainsBelow = ({ below, above, ...axes }: Halves) => ({
  profitPlot: below,
  lossPlot: above,
  ...axes,
});

export const getOptionsBuyCall: PlotPayoff = (breakeven, strike, reference, premium) =>
  gainsAbove(plotCall(breakeven, strike, reference, premium));

export const getOptionsSellCall: PlotPayoff = (breakeven, strike, reference, premium) =>
  gainsBelow(plotCall(breakeven, strike, reference, -premium));

export const getOptionsBuyPut: PlotPayoff = (breakeven, strike, reference, premium) =>
  gainsBelow(plotPut(breakeven, strike, reference, -premium));

export const getOptionsSellPut: PlotPayoff = (breakeven, strike, reference, premium) =>
  gainsAbove(plotPut(breakeven, strike, reference, premium));
