import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { selectIsRecurringBalanceInsufficient } from '@/trade/orders/store/selectors';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** Warns once that the cash won't do for the next recurring buys. */
export function InsufficientBalanceModal() {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const texts = useActTranslations().home_screen.insufficient_balance_modal;
  const isInsufficient = useAppSelector(selectIsRecurringBalanceInsufficient);
  const [isSeen, setSeen] = useState(false);
  const isOpen = isInsufficient && !isSeen;
  useEffect(() => {
    if (isOpen) logAnalytics(HOME_EVENTS.insufficientFundsModalLoad());
  }, [isOpen]);
  return (
    <ZUIBottomSheetModal
      isVisible={isOpen}
      title={texts.caption}
      onDismiss={() => {
        logAnalytics(HOME_EVENTS.insufficientFundsModalDismiss());
        setSeen(true);
      }}
    >
      <ZUITextView variant="Body2-Reg">{texts.description}</ZUITextView>
      <ZUIButton
        containerStyle={{ marginTop: spacing.s6 }}
        onPress={() => {
          logAnalytics(HOME_EVENTS.insufficientFundsModalViewOrdersClick());
          setSeen(true);
          navigation.navigate(ActRoutes.RECURRING_BUY_STOCK, { sourceScreen: ActRoutes.TAB_HOME });
        }}
      >
        {texts.view_orders_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}
