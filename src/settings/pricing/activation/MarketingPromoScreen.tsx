import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { MarketingPromoContainer } from './MarketingPromoContainer';

const stay = () => true;

/** It is left by its own buttons only. */
export function MarketingPromoScreen() {
  useBackHandler(stay);
  return (
    <ThemeProvider theme={lightTheme}>
      <PageWrapper backgroundColor={lightTheme.colors.G01} edges={['top', 'left', 'right']}>
        <MarketingPromoContainer />
      </PageWrapper>
    </ThemeProvider>
  );
}
