import { useAppNavigation } from '@/app/navigation/useAppNavigation';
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
  portfolio?: Portfolio;
  onDismiss: () => void;
}

/** Tells what can be done with money whose term is about to end. */
export function MaturityPopup({ isVisible, portfolio, onDismiss }: MaturityPopupProps) {
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const texts = useTranslations().maturity_popup;
  const openPortfolio = () => {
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
        date: format(portfolio?.guaranteedPortfolioDetails?.maturityDate, DATE_FORMAT),
      })}
      style={styles.sheet}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.nextStep}>
        {texts.next_step_text}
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
