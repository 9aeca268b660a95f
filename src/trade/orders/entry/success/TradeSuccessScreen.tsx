import { ProductEnum } from '@/constants/products';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { TradeSuccessContainer } from './TradeSuccessContainer';

/** Takes the place of an order form, an exercise or a recurring buy's form once that has gone through. */
export function TradeSuccessScreen() {
  const { colors } = useTheme();
  return (
    <PageWrapper theme="light" backgroundColor={colors.G01} product={ProductEnum.ACTIVE_TRADING}>
      <TradeSuccessContainer />
    </PageWrapper>
  );
}
