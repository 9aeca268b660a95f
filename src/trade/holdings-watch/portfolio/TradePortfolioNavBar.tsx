import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { TextView } from '@/ui/text/TextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { PORTFOLIO_NAV_BAR_TEST_ID as ids } from './testIds';

/** The page's bar. A dot beside the way to the orders says that some are still open. */
export function TradePortfolioNavBar() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().portfolio_screen;
  const hasPending = useAppSelector(selectHomePendingOrders).length > 0;
  return (
    <ZelTopBar
      title={texts.title_text}
      variant="boldTitle"
      ids={{ BACK_ICON: ids.BACK_CTA, TITLE: ids.TITLE }}
      onBackPress={() => navigation.goBack()}
      rightComponent={
        <AnimatedRipple
          role="button"
          aria-label={hasPending ? texts.pending_orders_label : texts.orders_cta}
          showRipple={false}
          testID={ids.ORDER_CTA}
          style={styles.orders}
          onPress={() => navigation.navigate(ActRoutes.ORDERS)}
        >
          {hasPending && <View testID={ids.PENDING_INDICATOR} style={styles.dot} />}
          <TextView
            variant="Body-Bolder-Md"
            color="primaryPrimary"
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {texts.orders_cta}
          </TextView>
        </AnimatedRipple>
      }
    />
  );
}

const useStyles = makeStyles(({ colors }) => ({
  orders: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.G04 },
}));
