import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { FAQ_ACCREDITED_INVESTOR_ARTICLE } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { useLocale, useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectCalendlyAIUpgradeLink } from '@/store/user/onboardingSelectors';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { AccreditedCard } from './AccreditedCard';
import { AccreditedCardSG } from './AccreditedCardSG';
import { ACCREDITED_EVENTS } from './accreditedEvents';
import { AccreditedUSPCard } from './AccreditedUSPCard';
import { ProtectionCard } from './ProtectionCard';
import { useOptInPage } from './useOptInPage';

const testIDs = addPackage({ ACCREDITED_POPUP: 'accredited_popup' });

export function AccreditedInvestorContainer() {
  const { spacing } = useTheme();
  const { hasDiscovery, config } = useOptInPage();
  if (!hasDiscovery) return <OptInByCall />;
  return (
    <View style={{ gap: spacing.s4, padding: spacing.s4 }}>
      <AccreditedCardSG title={config.title} description={config.description} />
      <AccreditedUSPCard usps={config.usps} />
      <ProtectionCard />
    </View>
  );
}

function OptInByCall() {
  const { navigate } = useAppNavigation();
  const { spacing } = useTheme();
  const { appCountry, appLanguage } = useLocale();
  const texts = useTranslations().brand_refresh.accredited_screen.accredited_investor_opt_in_modal;
  const bookingLink = useAppSelector(selectCalendlyAIUpgradeLink);
  const isCallRequested = useRef(false);
  const [isThanking, setThanking] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (isCallRequested.current) setThanking(true);
      isCallRequested.current = false;
    }, []),
  );

  const learnMore = () => {
    logAnalytics(ACCREDITED_EVENTS.learnMoreClick());
    navigate(Routes.FAQ, { url: FAQ_ACCREDITED_INVESTOR_ARTICLE[appCountry][appLanguage] });
  };
  const scheduleCall = () => {
    if (!bookingLink) return;
    logAnalytics(ACCREDITED_EVENTS.scheduleClick());
    isCallRequested.current = true;
    navigate(Routes.CALENDLY_WEBVIEW, { url: bookingLink });
  };
  const close = () => setThanking(false);
  return (
    <View testID="container" style={{ gap: spacing.s4, padding: spacing.s4 }}>
      <AccreditedCard
        showScheduleCall={Boolean(bookingLink)}
        onLearnMore={learnMore}
        onScheduleCall={scheduleCall}
      />
      <ProtectionCard />
      <ChoicePopup
        isVisible={isThanking}
        title={texts.accredited_investor_opt_in_title_text}
        primaryText={texts.primary_action_cta}
        swipeDirection={null}
        testID={testIDs.ACCREDITED_POPUP}
        onPrimaryPress={close}
        onDismiss={close}
      >
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.accredited_investor_opt_in_text}
        </ZUITextView>
      </ChoicePopup>
    </View>
  );
}
