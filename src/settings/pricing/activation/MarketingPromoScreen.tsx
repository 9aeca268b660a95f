import { Platform } from 'react-native';

import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { lightTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { MarketingPromoContainer } from './MarketingPromoContainer';

const stay = () => true;

/** It is left by its own buttons only. In a browser, Escape is one more way to press its cross. */
export function MarketingPromoScreen() {
  useBackHandler(stay, Platform.OS !== 'web');
  return (
    <ThemeProvider theme={lightTheme}>
      <PageWrapper backgroundColor={lightTheme.colors.G01} edges={['top', 'left', 'right']}>
        <MarketingPromoContainer />
      </PageWrapper>
    </ThemeProvider>
  );
}
