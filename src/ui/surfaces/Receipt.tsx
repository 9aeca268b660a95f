import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { getDate, getNow } from '@/localisation/dates';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { SummaryRows } from './SummaryRows';

export interface ReceiptFacts {
  /** With its sign. */
  amount?: string;
  /** Who gets it. */
  to?: string;
}

/** Under the word that money is on its way: what was done, and the way on. */
export function Receipt({ amount, to, onDone }: ReceiptFacts & { onDone: () => void }) {
  const styles = useStyles();
  const { general, receipt: texts } = useTranslations();
  const [today] = useState(() => getDate(getNow()));
  return (
    <View style={styles.receipt}>
      {(amount || to) && (
        <SummaryRows
          rows={[
            { label: general.amount_text, value: amount },
            { label: texts.to_text, value: to },
            { label: texts.date_text, value: today },
          ]}
        />
      )}
      <ZUIButton onPress={onDone}>{general.okay_cta}</ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  receipt: { alignSelf: 'stretch', gap: spacing.s6, marginTop: spacing.s6 },
}));
