import { useEffect } from 'react';

import type { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { PRODUCT_LINES } from '@/onboarding/flow/common/productLines';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';

import { BROKERAGE, MANAGED } from './offers';
import { ProductFeatures } from './ProductFeatures';
import { useChooseProduct } from './useChooseProduct';

/** "Learn more" about one of the products on offer. */
export function ProductFeaturesScreen({
  route,
  navigateToKYCScreen,
}: StepProps<{ product: ProductEnum | null }>) {
  const { product } = useOnboardingSetting();
  const offer = (route.params?.product ?? product) === MANAGED.product ? MANAGED : BROKERAGE;
  const { texts, logo, featureIcons } = PRODUCT_LINES[offer.product];
  const strings = useTranslations().choose_product_screen[texts];
  const { choose, sending } = useChooseProduct(navigateToKYCScreen, 'learn_more');
  useEffect(() => logAnalytics(offer.featuresLoad), [offer]);
  return (
    <ProductFeatures
      strings={strings}
      productIcon={logo}
      featureIcons={featureIcons}
      showBtnLoader={sending !== undefined}
      submitTestID={offer.ids.SUBMIT}
      onSubmit={() => choose(offer)}
    />
  );
}
