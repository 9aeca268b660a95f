import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useOnFocus } from '@/app/navigation/useOnFocus';
import { Routes } from '@/constants/routes';
import { DailyPulseABTestingCategory } from '@/constants/trade';
import { PulseFilled } from '@/forms-charts/icons/PulseFilled';
import { useActTranslations } from '@/localisation/context';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { useTheme } from '@/ui/theme/useTheme';

import { isPulseSeenToday } from './pulseSeen';
import { useDailyPulseVariant } from './useDailyPulseVariant';

interface DailyPulseBannerProps {
  /** Logged when it is pressed. */
  event?: AnalyticsEventTuple;
  style?: StyleProp<ViewStyle>;
}

/** Leads to the daily pulse, for those who get one. It is new until it was read that day. */
export function DailyPulseBanner({ event, style }: DailyPulseBannerProps) {
  const navigation = useAppNavigation();
  const { products } = useTheme();
  const texts = useActTranslations().portfolio_insights_screen;
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const hasPulse = useDailyPulseVariant() !== DailyPulseABTestingCategory.NONE;
  const [isSeen, setSeen] = useState(isPulseSeenToday);
  useOnFocus(() => setSeen(isPulseSeenToday()));
  if (!hasAccount || !hasPulse) return null;
  return (
    <LinkCard
      icon={PulseFilled}
      colors={products.brokerage}
      title={texts.title_text}
      description={texts.intro_caption}
      style={style}
      onPress={() => {
        if (event) logAnalytics(event);
        navigation.navigate(Routes.PORTFOLIO_INSIGHTS);
      }}
    >
      {!isSeen && (
        <View>
          <ZelBadge tone="secondary" text={texts.new_tag_text} />
        </View>
      )}
    </LinkCard>
  );
}
