/*
 * Draws a portfolio's projected amount as a pressable sentence, with a button beside it that leads
 * to the forecast screen. Pressing the sentence opens an explanation through useInformation, whose
 * pop-up is rendered here as the last child of the box. Pressing the button navigates and logs the
 * click. A portfolio without futureValueData gets no block at all.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';

import { FIGURE_EVENTS } from './events';
import { useInformation } from './useInformation';

interface ProjectedValueProps {
  portfolio: Portfolio;
  /**
   * Handed on unchanged to the forecast route; nothing here reads it.
   */
  sourceScreen?: string;
}

/** What the portfolio may come to, and the way to its forecast. */
export function ProjectedValue({ portfolio, sourceScreen }: ProjectedValueProps) {
  const styles = useStyles();
  const split = useSplit();
  const texts = useTranslations().portfolio;
  const { navigate } = useAppNavigation();
  // This hook and those above must stay ahead of the early return, because React needs the same
  // hooks in the same order on every render.
  const { showInformation, informationPopup } = useInformation(portfolio);
  if (!portfolio.futureValueData) return null;
  const { projectedAmount, years } = portfolio.futureValueData;

  const navigateToFutureValue = () => {
    navigate(Routes.FUTURE_VALUE, {
      portfolioId: portfolio.id,
      sourceScreen,
    });
    logAnalytics(FIGURE_EVENTS.FUTURE_VALUE_CLICK(portfolio));
  };

  // The currency symbol is joined to the formatted amount before interpolation, so the translated
  // sentence needs one placeholder for the two and both take the same text style.
  return (
    <View style={styles.box}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        onPress={() => showInformation('projectedAmount')}
        style={[split.start, styles.figure]}
      >
        <View style={styles.title}>
          <ZUITextView variant="Label4-Wide" color="B03" upperCase>
            {texts.projectedAmount}
          </ZUITextView>
          <ToolTipIcon tintColor="B03" />
        </View>
        <ZUITextView variant="Caption1-Reg" color="B03">
          <Interpolate
            str={texts.projected_amount_text}
            values={{
              projectedAmount:
                getCurrencySymbol(portfolio.currency) + formatAmountValue(projectedAmount),
              years,
            }}
            components={{
              projectedAmountComponent: <ZUITextView variant="Sub3-Semi" color="B01" />,
              yearsComponent: <ZUITextView variant="Caption1-Reg" color="B03" />,
            }}
          />
        </ZUITextView>
      </AnimatedRipple>
      <ZUITextButton textVariant="Caption1-Semi" upperCase={false} onPress={navigateToFutureValue}>
        {texts.viewForecast}
      </ZUITextButton>
      {informationPopup}
    </View>
  );
}

/**
 * With flexWrap, a button that finds no room beside the figure drops to a row of its own, where
 * flex-end keeps it at the far edge.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  figure: { gap: spacing.s1, padding: spacing.s3, borderRadius: radius.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
