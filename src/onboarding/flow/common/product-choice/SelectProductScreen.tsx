import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslations } from '@/localisation/context';
import { PRODUCT_LINES } from '@/onboarding/flow/common/productLines';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';

import { SELECT_PRODUCT_ANALYTICS as EVENTS } from './events';
import { BROKERAGE, MANAGED, type Offer } from './offers';
import { ProductSection } from './ProductSection';
import { useChooseProduct } from './useChooseProduct';

/** Managed portfolios or the brokerage: what the account begins with. */
export function SelectProductScreen({ navigateToKYCScreen }: StepProps) {
  const texts = useTranslations().choose_product_screen;
  const { bottom } = useSafeAreaInsets();
  const { choose, sending } = useChooseProduct(navigateToKYCScreen, 'select_product');
  useEffect(() => {
    logAnalytics(EVENTS.selectProductScreenLoadOld);
    logAnalytics(EVENTS.selectProductScreenLoad);
  }, []);
  const learnMore = ({ product, learnMoreClick }: Offer) => {
    if (sending) return;
    logAnalytics(learnMoreClick);
    navigateToKYCScreen({ navScreenProps: { isLearnMore: true, product } });
  };
  return (
    <ScrollView
      aria-label={texts.caption}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
    >
      {[MANAGED, BROKERAGE].map((offer) => {
        const { caption, features, select_cta } = texts[PRODUCT_LINES[offer.product].texts];
        return (
          <ProductSection
            key={offer.product}
            caption={caption}
            features={features.map(({ description }) => description)}
            submitCtaText={select_cta}
            showLoader={sending === offer}
            testID={offer.ids.SECTION}
            learnMoreTestID={offer.ids.LEARN_MORE}
            submitTestID={offer.ids.SUBMIT}
            onViewMorePress={() => learnMore(offer)}
            onSubmit={() => choose(offer)}
          />
        );
      })}
    </ScrollView>
  );
}
