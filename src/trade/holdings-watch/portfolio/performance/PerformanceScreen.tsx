import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { PerformanceContainer } from './PerformanceContainer';

export function PerformanceScreen() {
  const { title_text } = useTranslations().brand_refresh.performance_screen;
  return (
    <AnimatedBarWrapper product={ProductEnum.ACTIVE_TRADING} title={title_text} showBackButton>
      <PerformanceContainer />
    </AnimatedBarWrapper>
  );
}
