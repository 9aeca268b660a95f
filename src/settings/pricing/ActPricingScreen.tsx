/*
 * Chooses between two pricing pages by a feature switch. Both share the back button and the title,
 * but only the trading page is given a product.
 */
import { ProductEnum } from '@/constants/products';
import { useActTranslations } from '@/localisation/context';
import { useOneOvraPricingEnabled } from '@/shared/account/useOneOvraPricingEnabled';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { OneOvraPricingContainer } from './combined/OneOvraPricingContainer';
import { ActPricingContainer } from './trade/ActPricingContainer';

/** What the customer pays: for all product lines, or for trading. */
export function ActPricingScreen() {
  // Read ahead of the branch, because hooks have to run in the same order at each render.
  const { pricing_caption: title } = useActTranslations().pricing_screen;
  // As the condition itself, this hook also runs at each render, whichever page is chosen.
  if (useOneOvraPricingEnabled())
    return (
      <AnimatedBarWrapper showBackButton product={null} title={title}>
        <OneOvraPricingContainer />
      </AnimatedBarWrapper>
    );
  return (
    <AnimatedBarWrapper showBackButton product={ProductEnum.ACTIVE_TRADING} title={title}>
      <ActPricingContainer />
    </AnimatedBarWrapper>
  );
}
