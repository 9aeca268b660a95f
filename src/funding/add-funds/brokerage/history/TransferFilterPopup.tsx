import { useState } from 'react';
import { View } from 'react-native';

import { TransferStatusEnum } from '@/home/brokerage/cash/transfers';
import { useTranslations } from '@/localisation/context';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FundTransactionType } from './transferKinds';

interface TransferFilterPopupProps {
  visible: boolean;
  appliedStatusFilter: TransferStatusEnum[];
  appliedTypeFilter: FundTransactionType[];
  onDismiss: () => void;
  onFilterApply: (statuses: TransferStatusEnum[], types: FundTransactionType[]) => void;
}

export function TransferFilterPopup({
  visible,
  appliedStatusFilter,
  appliedTypeFilter,
  onDismiss,
  onFilterApply,
}: TransferFilterPopupProps) {
  const { transactions, brand_refresh, kit } = useTranslations();
  const texts = brand_refresh.transaction_history_screen;
  const [statuses, setStatuses] = useState(appliedStatusFilter);
  const [types, setTypes] = useState(appliedTypeFilter);
  const close = (how: () => void, keptStatuses: typeof statuses, keptTypes: typeof types) => {
    setStatuses(keptStatuses);
    setTypes(keptTypes);
    how();
  };

  return (
    <ChoicePopup
      showTitleBar
      isVisible={visible}
      title={kit.filter_cta}
      onDismiss={() => close(onDismiss, appliedStatusFilter, appliedTypeFilter)}
      primaryText={transactions.apply_filter_cta}
      onPrimaryPress={() => onFilterApply(statuses, types)}
      secondaryText={transactions.clear_filter_cta}
      onSecondaryPress={() => close(() => onFilterApply([], []), [], [])}
    >
      <Options
        title={texts.status_filter_text}
        options={[
          [TransferStatusEnum.PENDING, texts.pending_status_text],
          [TransferStatusEnum.COMPLETED, texts.completed_status_text],
        ]}
        chosen={statuses}
        onChange={setStatuses}
      />
      <Options
        title={texts.type_filter_text}
        options={[
          [FundTransactionType.DEPOSIT, texts.deposit_text],
          [FundTransactionType.WITHDRAWAL, texts.withdrawal_text],
          [FundTransactionType.TRANSFER, texts.transfer_text],
        ]}
        chosen={types}
        onChange={setTypes}
      />
    </ChoicePopup>
  );
}

interface OptionsProps<Value> {
  title: string;
  options: [value: NoInfer<Value>, label: string][];
  chosen: Value[];
  onChange: (chosen: Value[]) => void;
}

function Options<Value extends string>({ title, options, chosen, onChange }: OptionsProps<Value>) {
  const styles = useStyles();
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <ZUITextView role="heading" variant="Sub2-Semi">
        {title}
      </ZUITextView>
      {options.map(([value, label]) => (
        <CheckboxWithLabel
          key={value}
          label={label}
          value={chosen.includes(value)}
          onChange={(isOn) =>
            onChange(isOn ? [...chosen, value] : chosen.filter((one) => one !== value))
          }
          labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
          style={styles.option}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { marginBottom: spacing.s3 },
  option: { minHeight: 44, alignItems: 'center' },
}));
