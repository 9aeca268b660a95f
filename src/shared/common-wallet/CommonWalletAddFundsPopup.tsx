import { useState } from 'react';
import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { validateDecimalPlaces } from '@/forms-charts/form/validators';
import { formatCurrency } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { OptionCard } from './OptionCard';

interface CommonWalletAddFundsPopupProps {
  isVisible: boolean;
  /** In the currency of the portfolio that gets the money. */
  availableCash: number;
  currency: Currency;
  portfolioName: string;
  onDismiss: () => void;
  onSubmit: (amount: number) => void;
  onOtherMethod: () => void;
}

/** Asks whether a portfolio is funded from the brokerage's cash or in another way. */
export function CommonWalletAddFundsPopup({
  isVisible,
  onDismiss,
  ...content
}: CommonWalletAddFundsPopupProps) {
  const styles = useStyles();
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={useTranslations().common_wallet_popup.title_text}
      style={styles.sheet}
      titleBarStyle={styles.titleBar}
      onDismiss={onDismiss}
    >
      <Choice {...content} />
    </ZUIBottomSheet>
  );
}

type ChoiceProps = Omit<CommonWalletAddFundsPopupProps, 'isVisible' | 'onDismiss'>;

function Choice({ availableCash, currency, portfolioName, onSubmit, onOtherMethod }: ChoiceProps) {
  const styles = useStyles();
  const { common_wallet_popup: texts, errors } = useTranslations();
  const [isFromBrokerage, setFromBrokerage] = useState(availableCash > 0);
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const available = formatCurrency(availableCash, currency);

  const check = () => {
    const amount = toDecimal(text);
    if (!amount?.gt(0)) return errors.add_funds.invalid_amount_text;
    if (!validateDecimalPlaces(text)) return errors.add_funds.invalid_decimal_format_text;
    return amount.gt(availableCash)
      ? interpolate(errors.withdraw_funds.withdrawal_limit_text, { amount: available })
      : '';
  };
  const submit = () => {
    if (!isFromBrokerage) return onOtherMethod();
    const problem = check();
    setError(problem);
    if (!problem) onSubmit(Number(toDecimal(text)));
  };

  return (
    <>
      <RadioGroup aria-label={texts.title_text}>
        <OptionCard
          title={texts.brokerage_text}
          caption={interpolate(texts.balance_text, { amount: available })}
          isSelected={isFromBrokerage}
          onPress={() => setFromBrokerage(true)}
        />
        <OptionCard
          title={texts.other_methods_text}
          isSelected={!isFromBrokerage}
          onPress={() => setFromBrokerage(false)}
        />
      </RadioGroup>
      <View style={styles.form}>
        {isFromBrokerage && (
          <>
            <ZUITextView variant="Sub3-Semi">{portfolioName}</ZUITextView>
            <ZUIFormTextInput
              label={`${texts.amount_label} (${currency})`}
              inputMode="decimal"
              value={text}
              error={error}
              onChange={setText}
              onBlur={() => text && setError(check())}
            />
          </>
        )}
        <ZUIButton onPress={submit}>{texts.submit_cta}</ZUIButton>
      </View>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sheet: { paddingHorizontal: 0 },
  titleBar: { paddingHorizontal: spacing.s6 },
  form: { gap: spacing.s4, paddingTop: spacing.s4, paddingHorizontal: spacing.s6 },
}));
