import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Clock } from '@/forms-charts/icons/Clock';
import { NumberInput } from '@/forms-charts/keypad/NumberInput';
import { NumpadContextProvider } from '@/forms-charts/keypad/NumpadContext';
import { NumpadWrapper } from '@/forms-charts/keypad/NumpadWrapper';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { StepProps } from '@/onboarding/flow/step';
import { SRSTag } from '@/shared/portfolios/SRSTag';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { withoutDashes } from './bankForm';
import { useSRSBank } from './useSRSBank';
import { validateAmount } from './validateAmount';

interface AmountEntryProps extends Pick<StepProps, 'footer'> {
  value: string;
  currency: string;
  onChange: (text: string) => void;
  /** With a valid amount only. */
  onNext: () => void;
}

export function AmountEntry({
  value,
  currency,
  footer: Footer,
  onChange,
  onNext,
}: AmountEntryProps) {
  const styles = useStyles();
  const texts = useTranslations().srs_add_funds_screen;
  const { banks, account } = useSRSBank();
  // Every amount is too small while its first digit is typed.
  const [hasTried, setTried] = useState(false);
  const { isValid, error } = validateAmount(value, texts.errors);
  const next = () => (isValid ? onNext() : setTried(true));

  return (
    <NumpadContextProvider>
      <ScrollView contentContainerStyle={styles.content}>
        <ZUITextView upperCase variant="Label4-Wide" color="B03" style={styles.words}>
          {texts.amount_label}
        </ZUITextView>
        <NumberInput
          isUsingNumpad
          showValuePrefix
          errorSpacePlaceholder
          aria-label={texts.amount_label}
          placeholder="0"
          tradeCurrency={currency}
          value={value}
          error={(hasTried && error) || ''}
          onChange={onChange}
          onSubmitEditing={next}
        />
        {account.hasAccount && (
          <View style={styles.row}>
            <SRSTag />
            <ZUITextView variant="Body2-Reg" style={styles.words}>
              {interpolate(texts.from_account_text, {
                bank: banks[0]?.label ?? '',
                digits: withoutDashes(account.accountNumber).slice(-4),
              })}
            </ZUITextView>
          </View>
        )}
        <View style={styles.row}>
          <ZUIIcon source={Clock} size={16} color="B03" />
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.words}>
            {texts.duration_text}
          </ZUITextView>
        </View>
      </ScrollView>
      <NumpadWrapper maxValue={0} />
      <Footer primaryText={texts.next_cta} onPrimarySubmit={next} />
    </NumpadContextProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, justifyContent: 'center', gap: spacing.s3, padding: spacing.s6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s2 },
  words: { flexShrink: 1, textAlign: 'center' },
}));
