/*
 * Turns a tap on a banner or card into a single action. The returned handler looks at the record's
 * type first: a story goes to the story screen, an external link to `openURL`, and other links to
 * `follow`. That helper chooses between a web view, onboarding, the caller's `override` and a deep
 * link. Onboarding state is read from the store while rendering, so a handler works with the
 * values of the render that made it.
 */
import { DeepLinkService } from '@/app/links/deepLinkService';
import { describeLink } from '@/app/links/linkFunctions';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { captureMessage } from '@/services/crashReporting';
import { openURL } from '@/services/openURL';
import { useExtensionOnboarding } from '@/shared/onboarding/useExtensionOnboarding';
import { useAppSelector } from '@/store/hooks';
import type { Banner } from '@/store/trade-user/slice';
import { selectOnboardingFlowType, selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { getAllUrlParams } from '@/utils/url';

/** A banner or card as the backend sends it. */
export type MarketingCardRecord = Banner;

/** Opens what a banner or card leads to. `override` takes the place of opening a screen of the app. */
export function useMarketingCardClick() {
  const navigation = useAppNavigation();
  const extendAccount = useExtensionOnboarding();
  const isUnified = useAppSelector(selectOnboardingFlowType) === OnboardingFlowTypeVariants.UNIFIED;
  const onboarding = useAppSelector(selectOnboardingInfo);

  /** A portfolio can't be added before its product line is open. */
  const getMissingProduct = (link: string) => {
    if (!isUnified || !onboarding?.commonOnboardingCompleted) return undefined;
    if (!link.includes('add-portfolio')) return undefined;
    // A link without `category` counts as WEALTH, so a bare `add-portfolio` link asks for that
    // onboarding until the managed portfolio one is completed.
    const { category = ProductEnum.WEALTH } = getAllUrlParams(link);
    if (category === ProductEnum.CASH && !onboarding.cashOnboardingCompleted)
      return ProductEnum.CASH;
    if (category === ProductEnum.WEALTH && !onboarding.managedPortfolioOnboardingCompleted)
      return ProductEnum.WEALTH;
    return undefined;
  };

  const follow = (link: string, override?: () => void) => {
    // Web links are settled before the product check and the `override`, so neither applies to
    // them. The `.pdf` has to end the link: `a.pdf?x=1` takes the second web view.
    if (/^https?:\/\//.test(link)) {
      if (link.endsWith('.pdf'))
        navigation.navigate(Routes.WEBVIEW, { webViewUrl: link, title: 'Blog' });
      else navigation.navigate(Routes.OVRA_WEB_VIEW, { url: link });
      return;
    }
    // Has to come before `override`, or the caller's own action would run for a product line that
    // isn't open yet.
    const product = getMissingProduct(link);
    if (product) extendAccount(product);
    else if (override) override();
    else DeepLinkService.setDeepLinkData({ url: link, isAuthPath: true, skipDelay: true });
  };

  return ({ type, bannerId, storyType, link }: MarketingCardRecord, override?: () => void) => {
    if (type === 'STORY' && bannerId) {
      if (override) override();
      else navigation.navigate(Routes.STORY, { id: bannerId, type: storyType });
      return;
    }
    // A STORY without a `bannerId` also gets here and is then treated by its link, if it has one.
    if (!link) return;
    if (type === 'EXTERNAL_LINK') {
      void openURL(link);
      return;
    }
    try {
      follow(link, override);
    } catch (error) {
      const text = 'ERROR card link navigation failed, url: ';
      captureMessage(text + describeLink(link), { error });
    }
  };
}
