import { View } from 'react-native';

import { CURRENCIES } from '@/constants/countries';
import { MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import { currencySign, formatCurrency } from '@/localisation/amounts';
import { useLocale, useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { introTestIds, learnMoreTestIds as testIds } from './testIds';

interface LearnMoreSheetProps {
  entries: readonly { title_text: string; description_text: string }[];
  isVisible: boolean;
  onDismiss: () => void;
}

export function LearnMoreSheet({ entries, ...sheet }: LearnMoreSheetProps) {
  const { general } = useTranslations();
  return (
    <ZUIBottomSheetModal
      {...sheet}
      scrollable
      title={general.learn_more_cta}
      testID={introTestIds.LEARN_MORE_POPUP}
    >
      {entries.map(({ title_text, description_text }) => (
        <LearnMorePopupContent key={title_text} title={title_text} description={description_text} />
      ))}
    </ZUIBottomSheetModal>
  );
}

/** An answer that may name the smallest transfer in the region's currency and in US dollars. */
function LearnMorePopupContent({ title, description }: { title: string; description: string }) {
  const styles = useStyles();
  const { defaultCurrency } = useLocale();
  const values = {
    currency: currencySign[defaultCurrency],
    amount: formatCurrency(MIN_TRANSFER_AMOUNT_VALUE[defaultCurrency]),
    secondCurrency: currencySign[CURRENCIES.USD],
    secondAmount: formatCurrency(MIN_TRANSFER_AMOUNT_VALUE[CURRENCIES.USD]),
  };
  return (
    <View style={styles.entry} testID={testIds.CONTAINER}>
      <ZUITextView role="heading" variant="Sub3-Semi" testID={testIds.TITLE}>
        <Interpolate str={title} values={values} />
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.DESCRIPTION}>
        <Interpolate str={description} values={values} />
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  entry: { gap: spacing.s1, marginBottom: spacing.s4 },
}));
