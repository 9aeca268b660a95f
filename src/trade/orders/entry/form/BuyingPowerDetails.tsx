import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ActRoutes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/arrow-right';
import { useActTranslations } from '@/localisation/context';
import { getFormattedBalanceValue } from '@/localisation/getFormattedBalanceValue';
import { writeRate } from '@/localisation/writeRate';
import { BalanceBreakup } from '@/shared/cash/BalanceBreakup';
import { useAppSelector } from '@/store/hooks';
import type { ConversionRates } from '@/store/trade-account/fxRates';
import {
  selectReportingCurrency,
  selectTotalCashBalanceData,
} from '@/store/trade-account/selectors';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import {
  type BuyingPowerOrder,
  getBuyingPowerDetail,
  getBuyingPowerLines,
} from './buyingPowerLines';

const testIDs = addPackage({
  BUYING_POWERS: 'buying_powers',
  TOTAL_BUYING_POWER: 'total_buying_power',
  CONVERSION_RATE: 'conversion_rate',
});

const Arrow = createIcon(regular, phosphor);

interface BuyingPowerDetailsProps {
  order: BuyingPowerOrder;
  /** As it is shown. */
  total: string;
  conversionRates: ConversionRates | undefined;
  onDismiss: () => void;
}

/** Which cash the buying power is made of. */
export function BuyingPowerDetails({
  order,
  total,
  conversionRates,
  onDismiss,
}: BuyingPowerDetailsProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().buying_power_modal;
  const reportingCurrency = useAppSelector(selectReportingCurrency);
  const cash = useAppSelector((state) => selectTotalCashBalanceData(state));
  const url = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_TRADE),
  );
  const [showsBalance, setShowsBalance] = useState(false);

  if (showsBalance && cash && reportingCurrency)
    return (
      <BalanceBreakup
        balanceType="cashBalance"
        conversionRates={cash.conversionRates}
        reportingCurrency={reportingCurrency}
        totalBalance={cash.totalCashBalance}
        buyingPower={total}
        reservedBalance={cash.reservedCashBalance}
        totalBalanceSplit={cash.totalCashBalanceSplit}
        withdrawableBalanceSplit={cash.withdrawableBalanceSplit}
        onDismiss={onDismiss}
      />
    );

  const lines = cash ? getBuyingPowerLines(cash, order) : [];
  const rates = lines.flatMap(({ currency }) => {
    const rate = conversionRates?.[`(${currency}, ${order.currency})`];
    if (!rate || currency === order.currency) return [];
    return writeRate(rate, currency, order.currency);
  });
  const rows = [
    ...lines.map(({ currency, amount }) => ({
      label: getBuyingPowerDetail(currency, order, texts),
      value: getFormattedBalanceValue(amount, currency),
    })),
    { label: texts.total_text, value: total, testID: testIDs.TOTAL_BUYING_POWER },
  ];
  const learnMore = () => {
    onDismiss();
    if (url) navigation.navigate(ActRoutes.FAQ, { url });
  };

  return (
    <View style={styles.content}>
      <ZUITextView variant="Body2-Reg" color="B03">
        {texts.description_text} {texts.reserve_text}
      </ZUITextView>
      <SummaryRows rows={rows} testID={testIDs.BUYING_POWERS} />
      {rates.length > 0 && (
        <View>
          <ZUITextView variant="Caption1-Semi" testID={testIDs.CONVERSION_RATE} style={styles.note}>
            {texts.conversion_rate_text}: {rates.join('\n')}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.note}>
            {texts.disclaimer_text}
          </ZUITextView>
        </View>
      )}
      <View style={styles.links}>
        <ZUITextButton
          role="link"
          icon={Arrow}
          iconAlignment="right"
          labelStyle={styles.underlined}
          onPress={learnMore}
        >
          {texts.learn_more_cta}
        </ZUITextButton>
        {cash && (
          <ZUITextButton onPress={() => setShowsBalance(true)}>
            {texts.cash_balance_cta}
          </ZUITextButton>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4 },
  note: { textAlign: 'right' },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  underlined: { textDecorationLine: 'underline' },
}));
