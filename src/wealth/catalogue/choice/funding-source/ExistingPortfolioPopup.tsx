/*
 * Presents a portfolio the customer already holds in a sheet, with a line of explanation, a card
 * with its figures and one primary button. It keeps no state: the caller decides which portfolio
 * is shown and when, and gets the press back through `onFund`.
 */
import { useTranslations } from '@/localisation/context';
import { selectFundSourceTestIDs as testIds } from '@/shared/portfolios/srsTestIds';
import { addFigures } from '@/store/portfolio/normalisers';
import type { Portfolio } from '@/store/portfolio/records';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { PortfolioCard } from '@/wealth/dashboard/portfolio-cards/cards/PortfolioCard';

interface ExistingPortfolioPopupProps {
  /**
   * `isVisible` and `onDismiss` aren't read here. They reach `ChoicePopup` through the `sheet`
   * rest, and so would a new prop, unless it is destructured.
   */
  isVisible: boolean;
  portfolio: Portfolio;
  onFund: () => void;
  onDismiss: () => void;
}

/** There is one SRS portfolio of a kind: this shows it, and offers to fund it. */
export function ExistingPortfolioPopup({
  portfolio,
  onFund,
  ...sheet
}: ExistingPortfolioPopupProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().fund_source_screen.exists_popup;
  return (
    <ChoicePopup
      {...sheet}
      showTitleBar
      title={texts.title}
      testID={testIds.PORTFOLIO_EXISTS_MODAL}
      primaryText={texts.fund_cta}
      onPrimaryPress={onFund}
    >
      <ZUITextView variant="Body2-Reg" color="B03" style={{ marginBottom: spacing.s4 }}>
        {texts.description_text}
      </ZUITextView>
      <PortfolioCard portfolio={addFigures(portfolio)} />
    </ChoicePopup>
  );
}
