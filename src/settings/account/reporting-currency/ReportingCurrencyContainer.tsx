import { useState } from 'react';
import { View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import type { Currency } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { useCardStyles } from '@/settings/account/personal-details/useCardStyles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateActReportingCurrency } from '@/store/trade-account/reportingCurrency';
import { selectReportingCurrency } from '@/store/trade-account/selectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ReportingCurrencyOption } from '@/ui/controls/ReportingCurrencyOption';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ReportingCurrencyConfirmation } from './ReportingCurrencyConfirmation';

/** The currency in which the brokerage account is shown. The list follows once the server has agreed. */
export function ReportingCurrencyContainer() {
  const dispatch = useAppDispatch();
  const { defaultCurrency, reportingCurrencies = [], strings } = useLocale();
  const texts = strings.brand_refresh.reporting_currency_screen;
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const current = useAppSelector(selectReportingCurrency);
  // It stays while the sheet closes, so that its text doesn't change on the way.
  const [chosen, setChosen] = useState<Currency>(defaultCurrency);
  const [isAsking, ask, stopAsking] = useBooleanState();
  const { submit, isSubmitting } = useSubmit();

  const choose = (currency: Currency) => {
    setChosen(currency);
    ask();
  };
  const confirm = () =>
    submit((done, failed) => dispatch(updateActReportingCurrency(chosen, done, failed)), {
      lookAt: 'account',
      onDone: () => {
        stopAsking();
        showToast(texts.success_text, { type: 'success' });
      },
      onUnknown: stopAsking,
    });
  return (
    <View style={styles.page}>
      <ZUITextView color="B03">{texts.description_text}</ZUITextView>
      <RadioGroup aria-label={texts.screen_caption} style={[cardStyles.card, styles.list]}>
        {reportingCurrencies.map((currency) => (
          <ReportingCurrencyOption
            key={currency}
            value={currency}
            isSelected={currency === current}
            onSelect={choose}
          />
        ))}
      </RadioGroup>
      <ReportingCurrencyConfirmation
        value={chosen}
        isVisible={isAsking}
        isLoaderVisible={isSubmitting}
        onConfirm={confirm}
        onDismiss={stopAsking}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
  list: { padding: spacing.s2, gap: spacing.s1 },
}));
