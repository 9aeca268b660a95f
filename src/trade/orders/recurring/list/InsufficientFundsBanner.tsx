import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { Message } from './Message';

const testIDs = addPackage({
  CONTAINER: 'insufficient_funds_banner',
  TOP_UP_CTA: 'top_up_cta',
});

export function InsufficientFundsBanner({ testID = testIDs.CONTAINER }: { testID?: string }) {
  const { colors } = useTheme();
  const texts = useActTranslations().recurring_buy_orders_screen.insufficient_funds_banner;
  const addFunds = useAddFundsNavigation('recurring_buy_clicks');
  return (
    <Message
      variant="error"
      title={texts.caption}
      description={texts.description_text}
      testID={testID}
    >
      <ZUITextButton
        upperCase
        size="small"
        icon={CaretRight}
        iconAlignment="right"
        theme={{ colors: { B07: colors.R02 } }}
        containerStyle={{ alignSelf: 'flex-end' }}
        testID={testIDs.TOP_UP_CTA}
        onPress={() => {
          addFunds();
          logAnalytics(RECURRING_BUY_EVENTS.topUpClick());
        }}
      >
        {texts.top_up_cta}
      </ZUITextButton>
    </Message>
  );
}
