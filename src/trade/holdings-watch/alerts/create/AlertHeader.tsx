import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/bell-ringing';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import type { TradableSecurity } from '@/trade/security/store/records';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const Bell = createIcon(regular, phosphor);

interface AlertHeaderProps {
  /** Until it is there, the bar only leads back. */
  security?: TradableSecurity;
  onAlertsPress: () => void;
}

export function AlertHeader({ security, onAlertsPress }: AlertHeaderProps) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const backLabel = useBackLabel();
  const marginTop = useTopInset();
  const { alerts_label } = useActTranslations().price_alert_input_modal;
  return (
    <View style={[styles.bar, { marginTop }]}>
      <ZUIIconButton
        icon={CaretLeft}
        size={20}
        iconColor="B01"
        aria-label={backLabel}
        onPress={() => navigation.goBack()}
      />
      {security && (
        <>
          <TickerLogoView ticker={security.ticker} country={security.country} />
          <View style={styles.titles}>
            <ZUITextView role="heading" variant="Sub3-Semi" numberOfLines={1}>
              {security.name}
            </ZUITextView>
            <StockLiveData
              ticker={security.ticker}
              country={security.country}
              currency={security.currency}
              initialPrice={security.currentPrice}
              lastClosingPrice={security.lastClosingPrice}
              render={renderPrice}
            />
          </View>
          <ZUIIconButton icon={Bell} aria-label={alerts_label} onPress={onAlertsPress} />
        </>
      )}
    </View>
  );
}

const renderPrice = (live: StockChange) => <PriceComponent {...live} />;

function PriceComponent({
  currentPrice,
  currency,
}: Pick<StockChange, 'currentPrice' | 'currency'>) {
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" style={fonts.figures}>
      {getCurrencySymbol(currency) + currentPrice}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 56,
    paddingHorizontal: spacing.s4,
  },
  titles: { flex: 1 },
}));
