import type { PortfolioLandingParams } from '@/wealth/catalogue/landing/frame/params';

export interface ThemeDetailsParams extends Partial<
  Pick<
    PortfolioLandingParams,
    'portfolioType' | 'insideDashboard' | 'sourceScreen' | 'checkSuitability' | 'onSubmit'
  >
> {
  /** The customer came for a portfolio that was chosen before the account was open. */
  isChooseCustom?: boolean;
}
