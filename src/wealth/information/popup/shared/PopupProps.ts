import type { PortfolioType } from '@/constants/portfolios';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

/** What every pop-up about a portfolio takes. Once closed, it starts on its first tab again. */
export interface PopupProps {
  isVisible: boolean;
  /** Keep it while the pop-up goes away. */
  selectedPortfolio?: CatalogueEntry | null;
  /** With false when the pop-up makes way for another screen. */
  onDismiss: (isDone?: boolean) => void;
  /** Chooses the portfolio, funded as the type says. Without it there is nothing to choose. */
  onSubmit?: (portfolio: CatalogueEntry, type: PortfolioType) => void;
}

/** The properties of a pop-up's inside, which exists only with a portfolio. */
export type Shown<Props> = Omit<Props, 'isVisible' | 'selectedPortfolio'> & {
  selectedPortfolio: CatalogueEntry;
};

export type NavigateToWebView = (page: { title: string; webViewUrl: string }) => void;
