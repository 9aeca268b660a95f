/*
 * Shows a bottom sheet with the name and end date of a portfolio, a sentence chosen by its
 * maturity option and a link to the portfolio's own screen. Visibility and portfolio come from the
 * parent, and both closing the sheet and following the link report back through onDismiss.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { interpolate, Interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface MaturityPopupProps {
  isVisible: boolean;
  /**
   * May be missing, as the sheet is rendered even when there is no term to tell of.
   */
  portfolio?: Portfolio;
  onDismiss: () => void;
}

const { PAYOUT_TO_WALLET, REINVEST } = MaturityOptionsEnum;

/** Tells what becomes of money whose term is about to end, and what can be done with it. */
export function MaturityPopup({ isVisible, portfolio, onDismiss }: MaturityPopupProps) {
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const { maturity_popup: texts, portfolio: portfolioTexts } = useTranslations();
  // The empty object lets both values be undefined when the portfolio or its guaranteed details
  // are missing.
  const { maturityDate, maturityOptionInfo } = portfolio?.guaranteedPortfolioDetails ?? {};
  // Holds only the options with a sentence of their own. Any other, such as INTERNAL_TRANSFER, and
  // a missing one find nothing here and get check_text.
  const nextSteps: Partial<Record<string, string>> = {
    [PAYOUT_TO_WALLET]: texts.next_step_text,
    [REINVEST]: texts.reinvest_text,
  };
  // Looked up by portfolio type, and put into whichever sentence was chosen. The wider type admits
  // that a portfolio's type may have no entry.
  const times: Partial<Record<string, string>> = portfolioTexts.portfolioMaturityTime;
  const openPortfolio = () => {
    // Following the link counts as having been told: on the home onDismiss notes this term as
    // viewed, so the sheet isn't waiting when the customer comes back.
    onDismiss();
    navigate(Routes.ACTIVE_PORTFOLIO, {
      portfolioId: portfolio?.id,
      sourceScreen: Routes.TAB_PORTFOLIOS,
    });
  };
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={interpolate(texts.title, {
        name: portfolio?.name,
        date: format(maturityDate, DATE_FORMAT),
      })}
      style={styles.sheet}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.nextStep}>
        {interpolate(nextSteps[maturityOptionInfo?.maturityOption ?? ''] ?? texts.check_text, {
          time: times[portfolio?.type ?? ''],
        })}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03">
        <Interpolate
          str={texts.redeem_text}
          components={{
            link: (
              <ZUITextView role="link" variant="Body2-Reg" color="B07" onPress={openPortfolio} />
            ),
          }}
        />
      </ZUITextView>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  sheet: {
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s8,
    backgroundColor: colors.G01,
  },
  nextStep: { marginBottom: spacing.s4 },
}));
