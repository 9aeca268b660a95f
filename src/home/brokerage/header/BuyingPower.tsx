import { View } from 'react-native';

import { Plus } from '@/forms-charts/icons/Plus';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_HEADER_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectBuyingPower } from '@/store/trade-account/selectors';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { lightTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface BuyingPowerProps {
  currency: string;
  /** Shows what the cash is made up of. */
  onCashPress: () => void;
}

/** What the customer can buy for, and the way to more. */
export function BuyingPower({ currency, onCashPress }: BuyingPowerProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const isNarrow = useFrame().width < 360;
  const texts = useActTranslations().home_screen;
  const addFunds = useAddFundsNavigation('homepage_header');
  const buyingPower = useAppSelector((state) => selectBuyingPower(state, currency));
  return (
    <View style={styles.row}>
      <View style={styles.power}>
        <View style={styles.label}>
          <ZUITextView variant="Caption1-Reg">{texts.buying_power_text}</ZUITextView>
          <ToolTipButton
            aria-label={texts.cash_tooltip_cta}
            iconColor="B01"
            testID={testIds.CASH_BALANCE_TOOLTIP}
            onPress={onCashPress}
          />
        </View>
        <ZUITextView variant="Sub2-Semi" testID={testIds.BUYING_POWER} style={styles.figure}>
          {buyingPower === undefined ? '-' : formatCurrencyAmount(buyingPower, currency)}
        </ZUITextView>
      </View>
      {/* White on the navy card, whatever the theme. */}
      <ThemeProvider theme={lightTheme}>
        <ZUIButton
          size="medium"
          type="light"
          icon={isNarrow ? undefined : Plus}
          iconSize={16}
          testID={testIds.ADD_FUNDS_CTA}
          containerStyle={{ backgroundColor: colors.etcWhiteFixed, borderWidth: 0 }}
          onPress={() => {
            logAnalytics(HOME_HEADER_EVENTS.addFundsClick());
            addFunds();
          }}
        >
          {texts.add_funds_cta}
        </ZUIButton>
      </ThemeProvider>
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    // An amount never breaks: beside a long one, the button moves down.
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    // A fifth
    backgroundColor: `${colors.etcScrim100}33`,
  },
  power: { flexGrow: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  figure: fonts.figures,
}));
