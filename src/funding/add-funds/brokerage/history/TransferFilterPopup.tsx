import { useState } from 'react';
import { View } from 'react-native';

import { TransferStatusEnum } from '@/constants/transfers';
import { useTranslations } from '@/localisation/context';
import { Filters } from '@/ui/controls/Filters';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FundTransactionType } from './transferKinds';

interface TransferFilterPopupProps {
  visible: boolean;
  appliedStatusFilter: TransferStatusEnum[];
  appliedTypeFilter: FundTransactionType[];
  appliedSecurityFilter: string[];
  /** The names of all that have paid a dividend. */
  securities: readonly string[];
  onDismiss: () => void;
  onFilterApply: (
    statuses: TransferStatusEnum[],
    types: FundTransactionType[],
    securities: string[],
  ) => void;
}

export function TransferFilterPopup({
  visible,
  appliedStatusFilter,
  appliedTypeFilter,
  appliedSecurityFilter,
  securities,
  onDismiss,
  onFilterApply,
}: TransferFilterPopupProps) {
  const { transactions, brand_refresh, kit } = useTranslations();
  const texts = brand_refresh.transaction_history_screen;
  const [statuses, setStatuses] = useState(appliedStatusFilter);
  const [types, setTypes] = useState(appliedTypeFilter);
  const [payers, setPayers] = useState(appliedSecurityFilter);
  const dismiss = () => {
    setStatuses(appliedStatusFilter);
    setTypes(appliedTypeFilter);
    setPayers(appliedSecurityFilter);
    onDismiss();
  };
  const clear = () => {
    setStatuses([]);
    setTypes([]);
    setPayers([]);
    onFilterApply([], [], []);
  };

  return (
    <ChoicePopup
      showTitleBar
      isVisible={visible}
      title={kit.filter_cta}
      onDismiss={dismiss}
      primaryText={transactions.apply_filter_cta}
      onPrimaryPress={() => onFilterApply(statuses, types, payers)}
      secondaryText={transactions.clear_filter_cta}
      onSecondaryPress={clear}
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
      {securities.length > 0 && (
        <Options
          title={texts.dividend_filter_text}
          options={securities.map((name) => [name, name])}
          chosen={payers}
          onChange={setPayers}
        />
      )}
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
    <View style={styles.group}>
      <ZUITextView role="heading" variant="Sub2-Semi">
        {title}
      </ZUITextView>
      <Filters
        aria-label={title}
        filters={options.map(([value, label]) => ({ value, label }))}
        selected={chosen}
        onFilterSelect={(value) =>
          onChange(
            chosen.includes(value) ? chosen.filter((one) => one !== value) : [...chosen, value],
          )
        }
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { gap: spacing.s1, marginBottom: spacing.s3 },
}));
