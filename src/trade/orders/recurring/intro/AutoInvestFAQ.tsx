import { useEffect } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeRecurringBuys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { IntroPage } from './IntroPage';

export function AutoInvestFAQ() {
  const { spacing } = useTheme();
  const { title, learn_more_info_popup_list } = useActTranslations().recurring_buy_screen;
  useEffect(() => {
    logAnalytics(RECURRING_BUY_EVENTS.learnMoreScreen());
  }, []);
  return (
    <IntroPage title={title}>
      {learn_more_info_popup_list.map(({ title_text, description_text }) => (
        <View key={title_text} style={{ gap: spacing.s1 }}>
          <ZUITextView role="heading" variant="Sub3-Semi">
            {title_text}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B03">
            {description_text}
          </ZUITextView>
        </View>
      ))}
    </IntroPage>
  );
}
