import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ReportingCurrencyContainer } from './ReportingCurrencyContainer';

export function ReportingCurrencyScreen() {
  const texts = useTranslations().brand_refresh.reporting_currency_screen;
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.ACTIVE_TRADING}
      title={texts.screen_caption}
    >
      <ReportingCurrencyContainer />
    </AnimatedBarWrapper>
  );
}
