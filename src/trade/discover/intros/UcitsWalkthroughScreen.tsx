import { useEffect } from 'react';

import { ucits_intro } from '@/assets/images/at/ucits/ucits_intro';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { UCITS_WALKTHROUGH_EVENTS } from './ucitsWalkthroughEvents';
import { useWalkthrough } from './useWalkthrough';
import { WalkthroughContent } from './WalkthroughContent';
import { PersonAtDesk, PriceTag, Report } from './walkthroughIcons';

export const UcitsWalkthroughScreen = () => (
  <ScreenWrapper>
    <UcitsWalkthroughContainer />
  </ScreenWrapper>
);

function UcitsWalkthroughContainer() {
  const texts = useActTranslations().ucits_walkthrough;
  const { wasSeen, getStarted, close } = useWalkthrough(
    STORAGE_KEYS.UCITS_INTRO_VISITED,
    ExchangeEnum.UCITS,
  );
  useEffect(() => {
    if (!wasSeen) logAnalytics(UCITS_WALKTHROUGH_EVENTS.screenLoad);
  }, [wasSeen]);
  if (wasSeen) return null;
  return (
    <WalkthroughContent
      title={texts.title}
      description={texts.description}
      image={ucits_intro}
      imageStyles={{ width: 206, height: 168 }}
      points={texts.intro_list}
      icons={[PriceTag, Report, PersonAtDesk]}
      ctaText={texts.get_started_cta}
      onCrossPress={() => {
        close();
        logAnalytics(UCITS_WALKTHROUGH_EVENTS.crossButtonClick);
      }}
      onGetStartedPress={() => {
        getStarted();
        logAnalytics(UCITS_WALKTHROUGH_EVENTS.getStartedClick);
      }}
    />
  );
}
