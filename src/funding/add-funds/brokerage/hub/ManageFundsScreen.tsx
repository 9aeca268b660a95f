import { ProductEnum } from '@/constants/products';
import { useActTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ManageFundsContainer } from './ManageFundsContainer';

export function ManageFundsScreen() {
  const texts = useActTranslations().manage_funds_screen;
  return (
    <AnimatedBarWrapper
      product={ProductEnum.ACTIVE_TRADING}
      title={texts.screen_caption}
      showBackButton
    >
      <ManageFundsContainer />
    </AnimatedBarWrapper>
  );
}
