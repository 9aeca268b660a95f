import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { PortfolioType } from '@/constants/portfolios';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';
import type { CreationRoad } from '@/wealth/create/confirm/params';

export interface AddPortfolioParams extends Pick<
  CreationRoad,
  'sourceScreen' | 'withdrawingPortfolioId' | 'isKidsFlow'
> {
  /** Of a theme portfolio, its theme. */
  portfolioType: PortfolioType | (string & {});
  /** The bottom button leads to the suitability check. */
  checkSuitability?: boolean;
  /** Opened straight after the login, for the portfolio that was chosen before. */
  isChooseCustom?: boolean;
  prevScreen?: string;
  /** During the onboarding, takes a chosen theme in place of the page's own next step. */
  onSubmit?: RouteCallback<[typeOrTheme: string, isTheme: boolean]>;
  /** What the forecast handed back. */
  updatedData?: Partial<ForecastInputs>;
}
