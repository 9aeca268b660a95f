import { useState } from 'react';

import { FastField } from '@/forms-charts/form/FastField';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { currencySign, formatNumberWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { PlanValues } from './planValues';

interface TotalAmountFieldProps {
  values: PlanValues;
  error?: string;
  testID?: string;
  /** The customer has turned to the field. */
  onPress?: () => void;
}

export function TotalAmountField({ values, error, testID, onPress }: TotalAmountFieldProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const { setValues, setTouched } = useFormContext();
  const [isFocused, setFocused] = useState(false);
  const { currency, totalAmount } = values;
  return (
    <FastField
      name="totalAmount"
      component="textZel"
      label={general.amount_text}
      keyboardType="number-pad"
      isAmount
      // A phone would cut the amount with its separators to the same length.
      maxLength={isFocused ? 11 : undefined}
      // The separators go with the focus, and a selection would go with them.
      selectTextOnFocus
      showAnimation={false}
      value={isFocused || error ? totalAmount : formatNumberWithCommas(totalAmount)}
      error={error}
      testID={testID}
      LeftComponent={
        <ZUITextView variant="Body-Regular-Md" style={styles.sign}>
          {currencySign[currency]}
        </ZUITextView>
      }
      memoDependancies={[currency, isFocused, error]}
      onChange={(text: string) => setValues({ totalAmount: text })}
      onFocus={() => {
        setFocused(true);
        onPress?.();
      }}
      onBlur={() => {
        setFocused(false);
        setTouched({ totalAmount: true });
      }}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ sign: { marginLeft: spacing.s3 } }));
