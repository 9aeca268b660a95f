import { type ComponentProps, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { MAX_INTEGER_VALUE } from '@/constants/money';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { NumberField, testIds } from '@/forms-charts/keypad/NumberField';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

type NumberFieldProps = Omit<ComponentProps<typeof NumberField>, 'label' | 'helpText'>;

interface OrderFieldProps extends NumberFieldProps {
  name: 'amount' | 'quantity' | 'limitPrice' | 'triggerPrice' | 'value';
  'aria-label': string;
  /** Above the number; it may hold styled or pressable pieces. */
  label?: ReactNode;
  helpText?: ReactNode;
}

/** Amounts are the customer's own, but the form proposes these. */
const PROPOSED: readonly OrderFieldProps['name'][] = ['quantity', 'limitPrice', 'triggerPrice'];

/** A number of the order form: centred, typed on the keypad, with the way to more funds in its messages. */
export function OrderField({ label, helpText, ...field }: OrderFieldProps) {
  const styles = useStyles();
  const { values } = useFormContext();
  const [typed, setTyped] = useState<string>();
  const addFunds = useAddFundsNavigation('trade_button_clicks');
  const caption = (text: ReactNode, testID: string) =>
    Boolean(text) && (
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testID} style={styles.caption}>
        {text}
      </ZUITextView>
    );
  return (
    <View>
      {caption(label, testIds.LABEL_TEXT)}
      <NumberField
        isUsingNumpad
        placeholder="0"
        maxIntegerValue={MAX_INTEGER_VALUE}
        numpadCursorHeight={field.compact ? 36 : undefined}
        labelStyle={styles.noLabel}
        containerStyles={styles.number}
        navigateToAddFunds={() => addFunds()}
        isSuggestion={PROPOSED.includes(field.name) && values[field.name] !== typed}
        onChangeValue={setTyped}
        {...field}
      />
      {caption(helpText, testIds.HELP_TEXT)}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  caption: { textAlign: 'center' },
  noLabel: { marginBottom: 0 },
  number: { alignSelf: 'center', maxWidth: '100%' },
}));
