/*
 * Builds the product logos from three outlines, with one size through dark and with a set width
 * and height through white.
 */
import { createIcon, type IconProps, phosphor } from '@/forms-charts/icons/createIcon';
import * as pie from '@/forms-charts/icons/phosphor/chart-pie-slice';
import * as coins from '@/forms-charts/icons/phosphor/coins';
import * as trend from '@/forms-charts/icons/phosphor/trend-up';
import { darkTheme } from '@/ui/theme/useTheme';

const dark = (outline: string, size: number) => createIcon(outline, { ...phosphor, size });

/**
 * The icon is created once, outside Logo, so that React sees the same component type on each
 * render and doesn't mount it anew.
 */
function white(outline: string, width: number, height: number) {
  const Icon = createIcon(outline, phosphor);
  return function Logo(props: IconProps) {
    // The props come last, so a caller can override the size and the colour.
    return <Icon width={width} height={height} color={darkTheme.colors.B01} {...props} />;
  };
}

export const ic_brokerage_logo = dark(trend.regular, 40);
export const ic_cash_logo = dark(coins.regular, 40);
export const ic_mp_logo = dark(pie.regular, 40);
export const ic_cash_2 = dark(coins.regular, 32);
export const ic_brokerage_logo_intro = white(trend.regular, 118, 73);
export const ic_cash_logo_intro = white(coins.regular, 87, 90);
export const ic_mp_logo_intro = white(pie.regular, 82, 86);
