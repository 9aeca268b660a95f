import { ScreenReduxDataProvider } from '@/store/prices/screenData';
import type { RootState } from '@/store/rootReducer';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';
import type { PageWrapperProps } from '@/ui/wrappers/trade/PageWrapper';

const selectPrices = (state: RootState) => state.priceReducer;

/** The brokerage's frame for a screen whose prices move only while it is in front. */
export function LivePricesWrapper({ children, ...page }: PageWrapperProps) {
  return (
    <ScreenWrapper {...page}>
      <ScreenReduxDataProvider focusAware selectorFn={selectPrices}>
        {children}
      </ScreenReduxDataProvider>
    </ScreenWrapper>
  );
}
