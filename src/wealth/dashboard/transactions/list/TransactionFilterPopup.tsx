import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { TransactionsScreenTestIds } from './testIds';
import type { Filters } from './useGroupedTransactionsFilter';

interface TransactionFilterPopupProps {
  isVisible: boolean;
  /** Its keys are the options. */
  filters: Filters;
  appliedTypeFilter: Filters;
  transactionNameMapping: Record<string, string>;
  onDismiss: () => void;
  onFilterApply: (filters: Filters) => void;
}

export function TransactionFilterPopup({
  isVisible,
  filters,
  appliedTypeFilter,
  transactionNameMapping,
  onDismiss,
  onFilterApply,
}: TransactionFilterPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().transactions;
  const [changes, setChanges] = useState<Filters>({});
  const types = Object.keys(filters);
  const isChosen = (type: string) => changes[type] ?? appliedTypeFilter[type] ?? false;
  const apply = (isSelected: (type: string) => boolean) => {
    onFilterApply(Object.fromEntries(types.map((type) => [type, isSelected(type)])));
    setChanges({});
  };
  const dismiss = () => {
    onDismiss();
    setChanges({});
  };

  return (
    <ChoicePopup
      isVisible={isVisible}
      onDismiss={dismiss}
      primaryText={texts.apply_filter_cta}
      onPrimaryPress={() => apply(isChosen)}
      secondaryText={texts.clear_filter_cta}
      onSecondaryPress={() => apply(() => false)}
    >
      <View testID={TransactionsScreenTestIds.TRANSACTION_FILTER_POPUP}>
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.title}>
          {texts.filter_title}
        </ZUITextView>
        {types.map((type) => (
          <CheckboxWithLabel
            key={type}
            label={transactionNameMapping[type]}
            value={isChosen(type)}
            onChange={(value) => setChanges({ ...changes, [type]: value })}
            labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
            style={styles.option}
          />
        ))}
      </View>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { marginBottom: spacing.s2 },
  option: { minHeight: 44, alignItems: 'center' },
}));
