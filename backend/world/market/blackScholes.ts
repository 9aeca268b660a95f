export interface Valuation {
  price: number;
  delta: number;
  gamma: number;
  /** By how much the price falls in a day. */
  theta: number;
  /** By how much it rises with one percent more swing. */
  vega: number;
}

interface Contract {
  type: 'CALL' | 'PUT';
  strike: number;
  /** Price of the underlying security. */
  spot: number;
  /** Until expiry. */
  years: number;
  /** Yearly, 0.25 = 25 %. */
  swing: number;
  interest: number;
}

const density = (x: number) => Math.exp((-x * x) / 2) / Math.sqrt(2 * Math.PI);

/** Share of the normal distribution below x, after Abramowitz and Stegun, 26.2.17. */
function below(x: number): number {
  const t = 1 / (1 + 0.2316419 * Math.abs(x));
  const tail =
    density(x) *
    t *
    (0.31938153 + t * (-0.356563782 + t * (1.781477937 + t * (-1.821255978 + t * 1.330274429))));
  return x < 0 ? tail : 1 - tail;
}

/** Price and Greeks of a European option by the Black–Scholes formula. */
export function blackScholes({ type, strike, spot, years, swing, interest }: Contract): Valuation {
  const side = type === 'CALL' ? 1 : -1;
  if (years <= 0) {
    const price = Math.max(0, side * (spot - strike));
    return { price, delta: price > 0 ? side : 0, gamma: 0, theta: 0, vega: 0 };
  }
  const spread = swing * Math.sqrt(years);
  const d1 = (Math.log(spot / strike) + (interest + (swing * swing) / 2) * years) / spread;
  const d2 = d1 - spread;
  const debt = strike * Math.exp(-interest * years);
  return {
    price: side * (spot * below(side * d1) - debt * below(side * d2)),
    delta: side * below(side * d1),
    gamma: density(d1) / (spot * spread),
    theta:
      ((-spot * density(d1) * swing) / (2 * Math.sqrt(years)) -
        side * interest * debt * below(side * d2)) /
      365,
    vega: (spot * density(d1) * Math.sqrt(years)) / 100,
  };
}
