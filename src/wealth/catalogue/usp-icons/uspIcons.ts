import { createUspIcon } from './createUspIcon';

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** A circle to fill, with a hole. */
const ring = (x: number, y: number, r: number, thickness: number) =>
  circle(x, y, r) + circle(x, y, r - thickness);

/** A dollar sign around a point, in lines. */
function dollar(x: number, y: number, height: number) {
  const r = height / 6;
  const upper = `M${x + 1.25 * r} ${y - 2 * r}h${-1.75 * r}a${r} ${r} 0 0 0 0 ${2 * r}`;
  const lower = `h${r}a${r} ${r} 0 0 1 0 ${2 * r}h${-1.75 * r}`;
  return `${upper}${lower}M${x} ${y - 3 * r}v${r}m0 ${4 * r}v${r}`;
}

/** A stack of coins that stands on `floor`, seen from the side. */
function coins(x: number, floor: number, width: number, count: number) {
  const step = width / 3;
  const top = floor - (count + 0.5) * step;
  const rim = `a${width / 2} ${step / 2} 0 0 0 ${width} 0`;
  const rims = Array.from({ length: count + 1 }, (_, coin) => `M${x} ${top + coin * step}${rim}`);
  const sides = `M${x} ${top + count * step}V${top}a${width / 2} ${step / 2} 0 0 1 ${width} 0v${count * step}`;
  return rims.join('') + sides;
}

/** A stopwatch whose rim is an arrow, in a box of 40 × 42 times `scale`. */
function stopwatch(scale: number) {
  const at = (...numbers: number[]) => numbers.map((number) => number * scale).join(' ');
  return {
    lines: `M${at(34, 14)}A${at(17, 17)} 0 1 0 ${at(37, 25)}M${at(35, 7, 34, 14, 27, 13)}M${at(15, 2, 25, 2)}M${at(20, 2, 20, 6.6)}`,
    shapes: `M${at(20, 24, 20, 13)}A${at(11, 11)} 0 0 1 ${at(31, 24)}z`,
  };
}

/** An open padlock to fill, 6 wide times `scale`, around a point. */
function padlock(x: number, y: number, scale: number) {
  const by = (...numbers: number[]) => numbers.map((number) => number * scale).join(' ');
  const body = `M${x} ${y}m${by(-3, -0.6)}h${by(6)}v${by(4.6)}h${by(-6)}z`;
  const shackle = `M${x} ${y}m${by(-2.2, -0.6)}v${by(-1.7)}a${by(2.2, 2.2)} 0 0 1 ${by(4.4, 0)}h${by(-0.9)}a${by(1.3, 1.3)} 0 0 0 ${by(-2.6, 0)}v${by(1.7)}z`;
  return body + shackle + circle(x, y + 1.7 * scale, 0.7 * scale);
}

export const ic_hands_care = createUspIcon({
  box: [18, 18],
  shapes: `${ring(10, 6, 5.5, 0.9)}${circle(10, 4.6, 1.5)}M7.2 9a2.9 2.6 0 0 1 5.6 0 4 4 0 0 1-5.6 0zM0 13h2v4.5H0zM2.8 13.2l2.7-1 5.5 1.2v1H8v.7h3.5l5.5-2 1 1.2-7 3.4-8.2-1.2z`,
});

export const ic_accrual_of_returns = createUspIcon({
  box: [40, 42],
  thickness: 1.676,
  ...stopwatch(1),
});

export const ic_dividend_reinvestment = createUspIcon({
  box: [36, 38],
  thickness: 1.5,
  ...stopwatch(0.9),
});

export const ic_rising_coin_stacks = createUspIcon({
  size: [17, 19],
  thickness: 0.7,
  isFixed: true,
  lines: `${coins(1, 18.5, 6.6, 2)}${coins(9.4, 18.5, 6.6, 4)}M1 8l4-4 3 2 7-5m-3 0h3v3`,
});

export const ic_balanced_risk = createUspIcon({
  box: [38, 38],
  thickness: 1.667,
  lines: `M1 27h36M19 27l-6 9h12z${circle(8, 9, 4)}M2 23a6 7 0 0 1 12 0${circle(28, 15, 8.5)}${dollar(28, 15, 10)}`,
});

export const ic_consistent_returns = createUspIcon({
  box: [34, 37],
  color: '#CAA060',
  thickness: 1.5,
  shapes: `M0 12h2v9a14 14 0 0 0 28 0V8h-3l4-7 3 7h-2v13a16 16 0 0 1-32 0z${ring(16, 20, 10, 1.8)}`,
  lines: dollar(16, 20, 11),
});

export const ic_dollar_pouch = createUspIcon({
  box: [18, 18],
  thickness: 0.7,
  lines: `M6 4.5L4.5 1h7L10 4.5zC3 6.5 1.5 9.5 1.5 12c0 2 1.5 3 3.5 3h6c2 0 3.5-1 3.5-3 0-2.5-1.5-5.5-4.5-7.5${dollar(8, 10, 6)}`,
});

export const ic_equities = createUspIcon({
  box: [36, 36],
  thickness: 1.67,
  lines: 'M16 5a15 15 0 1 0 15 15H16zM21 1a14 14 0 0 1 14 14H21z',
});

export const ic_fee_rebates = createUspIcon({
  box: [18, 18],
  color: '#33599C',
  shapes:
    'M1 8a8 8 0 0 1 14.3-4L17 2.5V7h-4.5l2-2.2A7 7 0 0 0 2 8zM17 10a8 8 0 0 1-14.3 4L1 15.5V11h4.5l-2 2.2A7 7 0 0 0 16 10z',
  lines: dollar(9, 9, 8),
});

export const ic_focus_on_tech_flag = createUspIcon({
  box: [38, 38],
  shapes: `M2 1h2v3h32v22H4v11H2zM4 6v18h30V6zM13 9l1.4 4.1h4.3l-3.5 2.6 1.3 4.2-3.5-2.6-3.5 2.6 1.3-4.2-3.5-2.6h4.3z${circle(22, 9, 1.1)}${circle(25, 12.5, 1.1)}${circle(25, 17, 1.1)}${circle(22, 20.5, 1.1)}`,
});

export const ic_hk_monthly_payout = createUspIcon({
  lines: `M6.5 8V2A1.5 1.5 0 0 1 8 .5h7A1.5 1.5 0 0 1 16.5 2v11a1.5 1.5 0 0 1-1.5 1.5H9M6.5 5L2 10v7.5M6 17.5l3-3-1-2 1.5-3-1.5-1-3 3${dollar(11.5, 5, 5.4)}M12 10h.1M14 10h.1M12 12h.1M14 12h.1`,
});

export const ic_gauge = createUspIcon({
  size: [16, 9],
  thickness: 0.6,
  isFixed: true,
  lines:
    'M.5 8.5a7.5 7.5 0 0 1 15 0h-3a4.5 4.5 0 0 0-9 0zM2.7 3.2l2.1 2.1M8 1v3M13.3 3.2l-2.1 2.1M8 8.5l1.6-2.8',
});

export const ic_monthly_payout = createUspIcon({
  thickness: 0.75,
  lines: `M4 6L1 8v9h16V8l-3-2M1 8l8 5 8-5M4 9.8V1h10v8.8${dollar(9, 6.2, 6.6)}`,
});

export const ic_no_brokerage = createUspIcon({
  box: [22, 22],
  lines: `${circle(11, 11, 10)}${dollar(11, 11, 13)}M4 4l14 14`,
});

export const ic_no_min_amount = createUspIcon({
  lines: coins(1, 17, 7.5, 5) + coins(10, 17, 7.5, 2),
});

export const ic_noMin = createUspIcon({
  box: [23, 23],
  lines: `${circle(9, 14, 8)}M6.6 6.4A8 8 0 1 1 16.6 16.4${dollar(9, 14, 9.6)}`,
});

export const ic_optimised_rate = createUspIcon({
  lines: `M7 13.5A6.5 6.5 0 1 1 13.5 7M7 3.5V7L4.5 8.5${circle(13, 13, 4.5)}${dollar(13, 13, 5.4)}`,
});

export const ic_personalize_modal = createUspIcon({
  box: [16, 22],
  lines:
    'M3 .5h10A2.5 2.5 0 0 1 15.5 3v16a2.5 2.5 0 0 1-2.5 2.5H3A2.5 2.5 0 0 1 .5 19V3A2.5 2.5 0 0 1 3 .5zM3.5 6.5h3M3.5 9.5h9M3.5 12.5h9M3.5 15.5h9',
});

export const ic_powered_by = createUspIcon({
  thickness: 0.75,
  lines: 'M1 6.5L9 1l8 5.5zM3.5 6.5v8M7.2 6.5v8M10.8 6.5v8M14.5 6.5v8M2 14.5h14M1 17h16',
});

const NODES = [
  [20, 4],
  [35, 12.5],
  [35, 29.5],
  [20, 38],
  [5, 29.5],
  [5, 12.5],
] as const;

export const ic_dollar_network = createUspIcon({
  box: [40, 42],
  thickness: 1.5,
  lines: `${NODES.map(([x, y]) => circle(x, y, 3)).join('')}M22.6 5.5l9.8 5.5M35 15.5v11M32.4 31l-9.8 5.5M17.4 36.5L7.6 31M5 26.5v-11M7.6 11l9.8-5.5${dollar(20, 21, 18)}`,
});

export const ic_stable_returns = createUspIcon({
  box: [42, 42],
  thickness: 1.5,
  lines: `M15 11l-4-9 6 2 4-2 4 2 6-2-4 9zC8 16 4 24 4 30c0 7 5 10 11 10h12c6 0 11-3 11-10 0-6-4-14-11-19${dollar(21, 26, 18)}`,
});

export const ic_stategy = createUspIcon({
  box: [40, 40],
  thickness: 1.6,
  shapes: `${ring(19, 29, 10, 1.8)}M18 19v-5c-6 0-9-3-9-8 5 0 8 2 10 5 1-6 5-9 11-9 0 7-4 11-10 11v6zM1 24h6v2H1zM0 29h6v2H0zM2 34h6v2H2zM31 33h2v6h-2zM34.5 28h2v11h-2zM38 22h2v17h-2z`,
  lines: dollar(19, 29, 11),
});

export const ic_theme_no_lock_ups = createUspIcon({
  shapes: ring(9, 9, 8.8, 0.9) + padlock(9, 9, 1.1),
});

export const ic_office_buildings = createUspIcon({
  box: [40, 40],
  thickness: 1.5,
  lines: 'M1 38h38M5 38V2h18v36M23 16h13v22M10 9h8M10 16h8M10 23h8M11 38v-8h6v8M28 23h3M28 30h3',
});

export const ic_trailer_free_rebates = createUspIcon({
  box: [52, 38],
  shapes: `M4 19a18 18.5 0 1 0 36 0 18 18.5 0 1 0-36 0zM6.4 19a15.6 16.1 0 1 0 31.2 0 15.6 16.1 0 1 0-31.2 0z${padlock(22, 19, 2.4)}${circle(41, 9, 1)}${circle(1, 9, 1)}${circle(3, 18, 1)}`,
});
