import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { splitStockId } from '@/constants/security';
import { Information } from '@/forms-charts/icons/Information';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { BackBar } from '@/trade/orders/options/BackBar';
import { OptionsStockHeaderTestIDs } from '@/trade/orders/options/testIds';
import { OPTION_CURRENCY, useUnderlyingPrice } from '@/trade/orders/options/useLivePrices';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';

import { AboutOptionsModal } from './AboutOptionsModal';

export function OptionsStockHeader({ stockId }: { stockId: string }) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().options_screen;
  const { ticker, exchange } = splitStockId(stockId);
  const [isExplained, setExplained] = useState(false);
  return (
    <BackBar testIDs={OptionsStockHeaderTestIDs} onBackPress={() => navigation.goBack()}>
      <TickerLogoView ticker={ticker} country={exchange} size={32} />
      <View style={{ flex: 1 }}>
        <ZUITextView role="heading" variant="Sub3-Semi">
          {interpolate(texts.title_text, { ticker })}
        </ZUITextView>
        <LivePrice stockId={stockId} />
      </View>
      <ZUIIconButton
        icon={Information}
        iconColor="B07"
        size={20}
        hitSlop={12}
        aria-label={texts.learn_more_cta}
        onPress={() => setExplained(true)}
      />
      <AboutOptionsModal isVisible={isExplained} onDismiss={() => setExplained(false)} />
    </BackBar>
  );
}

function LivePrice({ stockId }: { stockId: string }) {
  const { currentPrice } = useUnderlyingPrice(stockId);
  return currentPrice ? (
    <PriceComponent currentPrice={currentPrice} currency={OPTION_CURRENCY} />
  ) : null;
}

function PriceComponent({ currentPrice, currency }: { currentPrice: string; currency: string }) {
  return (
    <ZUITextView
      variant="Caption1-Reg"
      color="B02"
      testID={OptionsStockHeaderTestIDs.PRICE}
      style={fonts.figures}
    >
      {`${getCurrencySymbol(currency)}${currentPrice}`}
    </ZUITextView>
  );
}
