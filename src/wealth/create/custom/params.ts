import type { RouteName } from '@/constants/routes';
import type { PortfolioId } from '@/store/portfolio/slice';
import type { CustomPortfolioMeta, EtfRecord, SelectedEtf } from '@/wealth/catalogue/store/records';

export type EtfCategory = CustomPortfolioMeta['categories'][number];

export interface CustomIntroParams {
  /** Where the customer's way began. */
  sourceScreen?: string;
  /** A new portfolio passes the suitability check before it is confirmed. */
  checkSuitability?: boolean;
  /** It is for a child. */
  isKidsFlow?: boolean;
  /** It is funded out of this portfolio. */
  withdrawingPortfolioId?: PortfolioId;
}

interface BuilderParams extends CustomIntroParams {
  /** Only the composition of a live portfolio is changed, so the cart saves it by itself. */
  isEditComposition?: boolean;
}

export interface AddEtfParams extends BuilderParams {
  previousScreen?: RouteName;
}

export interface SelectEtfParams extends BuilderParams {
  title?: string;
  etfCategory?: EtfCategory;
}

export interface CartParams extends BuilderParams {
  isThemeDark?: boolean;
  isThemeCustomization?: boolean;
  /** The cart starts from this live portfolio's composition, and changes it. */
  portfolioId?: PortfolioId;
  /** Where leaving that change goes to; without it, to `sourceScreen`. */
  previousScreen?: string;
}

export interface EtfDetailsParams extends Pick<
  SelectEtfParams,
  'title' | 'etfCategory' | 'isEditComposition'
> {
  etf: EtfRecord & Pick<SelectedEtf, 'displayName'>;
  portfolioType: string;
  isThemeDark?: boolean;
  showAddRemoveEtfCta?: boolean;
  showDisclaimer?: boolean;
  /** Where adding or removing returns to. */
  previousScreen?: RouteName;
}
