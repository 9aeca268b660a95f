import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { AlertType, type AssetClass, type ExchangeEnum } from '@/constants/trade';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/bell-ringing';
import { useTranslations } from '@/localisation/context';
import { startTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { selectNumberOfTargetAlertsForStock } from '@/store/trade-account/selectors';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ChoiceListPopup } from '@/ui/sheets/ChoiceListPopup';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({ TARGET_PRICE_ICON: 'target_price_icon' });

const TargetPriceIcon = createIcon(regular, phosphor);

interface TargetPriceButtonProps {
  stockId: string;
  ticker: string;
  country: ExchangeEnum;
  currency: string;
  assetClass: AssetClass;
  /** The bar behind it has turned dark. */
  scrolled: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The bell that leads to a new price alert, or to all of them. */
export function TargetPriceButton({
  stockId,
  ticker,
  country,
  currency,
  assetClass,
  scrolled,
  style,
}: TargetPriceButtonProps) {
  const navigation = useAppNavigation();
  const texts = useTranslations().brand_refresh.stock_details_screen.price_alert_popup;
  const count = useAppSelector((state) => selectNumberOfTargetAlertsForStock(state, stockId));
  const [isOpen, setOpen] = useState(false);

  const createAlert = () => {
    setOpen(false);
    startTransaction(SENTRY_TRANSACTIONS.TRADE_CREATE_TARGET_PRICE_ALERTS);
    navigation.navigate(ActRoutes.CREATE_PRICE_ALERT, {
      stockId,
      isEditFlow: false,
      alertData: {
        ticker: { country, symbol: ticker },
        country,
        currency,
        sourceScreen: ActRoutes.STOCK_DETAILS,
        assetClass,
        alertType: AlertType.TARGET_PRICE,
      },
    });
  };
  const viewAlerts = () => {
    setOpen(false);
    startTransaction(SENTRY_TRANSACTIONS.TRADE_TARGET_PRICE_ALERTS);
    navigation.navigate(ActRoutes.TARGET_PRICE_ALERT);
  };

  return (
    <>
      <ZUIIconButton
        icon={TargetPriceIcon}
        iconColor={scrolled ? 'etcWhiteFixed' : undefined}
        aria-label={texts.title_text}
        testID={testIds.TARGET_PRICE_ICON}
        style={style}
        onPress={() => setOpen(!isOpen)}
      />
      <ChoiceListPopup
        isVisible={isOpen}
        title={texts.title_text}
        iconWidth={16}
        onDismiss={() => setOpen(false)}
        data={[
          {
            icon: TargetPriceIcon,
            title: texts.create_alert_title_text,
            description: texts.create_alert_description_text,
            onPress: createAlert,
          },
          {
            icon: TargetPriceIcon,
            title: texts.view_all_alerts_title_text,
            count,
            onPress: viewAlerts,
          },
        ]}
      />
    </>
  );
}
