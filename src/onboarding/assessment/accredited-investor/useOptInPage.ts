import { selectAIOnboardingInfo } from '@/app/init/store/selectors';
import { MetaFlags } from '@/constants/flags';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getAccreditedInvestorPreQualified } from '@/store/user/onboardingSelectors';
import { getFeatures } from '@/store/user/selectors';

import { getAIUspConfig } from './getAIUspConfig';

/** Which generation of the page this account gets, and what the current one says to it. */
export function useOptInPage() {
  const texts = useTranslations().brand_refresh.accredited_screen;
  const hasDiscovery = useAppSelector((state) =>
    Boolean(getFeatures(state)?.[MetaFlags.AI_DISCOVERY]),
  );
  const isPreQualified = useAppSelector(getAccreditedInvestorPreQualified);
  const info = useAppSelector(selectAIOnboardingInfo);
  return {
    hasDiscovery,
    isPreQualified,
    tncLink: info?.tncLink,
    config: getAIUspConfig(isPreQualified, texts, info),
  };
}
