/*
 * Draws the top bar of the dividend detail page: a back button, the logo, the ticker as heading
 * and the name below it. It also sets the style of the status bar while the page has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { DIVIDEND_DETAILS_NAVBAR_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { ZelIconButton } from '@/ui/press/ZelIconButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface DividendDetailNavBarProps {
  ticker: string;
  /**
   * May be missing, as DividendsDetail takes it from the loaded payments while ticker and exchange
   * come from the route. The bar draws without it and fills it in later.
   */
  name?: string;
  exchange: string;
}

export function DividendDetailNavBar({ ticker, name, exchange }: DividendDetailNavBarProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { isDark } = useTheme();
  const isFocused = useIsFocused();
  // A translucent status bar lets the app draw beneath it on Android, so this bar has to keep its
  // own distance from the top.
  const marginTop = useTopInset();
  const backLabel = useBackLabel();
  // React Native merges the props of all mounted StatusBar components, and those mounted later
  // win. Mounting this one only with focus keeps a covered page from setting the style for the
  // screen above it. A dark theme needs light-content, a light one dark-content.
  return (
    <View style={[styles.bar, { marginTop }]}>
      {isFocused && <StatusBar translucent barStyle={isDark ? 'light-content' : 'dark-content'} />}
      <ZelIconButton
        aria-label={backLabel}
        icon={CaretLeft}
        size="large"
        type="material"
        variant="tertiary"
        testID={ids.BACK_CTA}
        onPress={() => navigation.goBack()}
      />
      <TickerLogoView ticker={ticker} country={exchange} size={32} containerStyle={styles.logo} />
      <View style={styles.names}>
        <TextView role="heading" variant="Body-Bolder-Sm" testID={ids.TICKER}>
          {ticker}
        </TextView>
        <TextView
          variant="LabelCaps-Bolder-Sm"
          color="materialOnSurfaceVariant"
          numberOfLines={1}
          testID={ids.NAME}
        >
          {name}
        </TextView>
      </View>
    </View>
  );
}

/**
 * names takes the width that is left, which gives the one-line name a limit to be cut at.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 48,
    paddingLeft: spacing.s1,
    paddingRight: spacing.s4,
  },
  logo: { borderRadius: radius.max },
  names: { flex: 1 },
}));
