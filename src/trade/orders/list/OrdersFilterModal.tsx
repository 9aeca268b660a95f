import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { type FilterItem, Filters } from '@/ui/controls/Filters';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ALL_ORDERS, type AppliedFilter } from './appliedFilter';
import { ORDERS_EVENTS } from './ordersEvents';

const testIDs = addPackage({
  APPLY_CTA: 'apply_cta',
  RESET_CTA: 'reset_cta',
  BUY_FILTER: 'buy_filter',
  SELL_FILTER: 'sell_filter',
  ALL_FILTER: 'all_filter',
  ALL_TYPE_FILTER: 'all_type_filter',
  STOCKS_TYPE_FILTER: 'stocks_type_filter',
  OPTIONS_TYPE_FILTER: 'options_type_filter',
  INDIVIDUAL_TYPE_FILTER: 'individual_type_filter',
  BASKET_TYPE_FILTER: 'basket_type_filter',
  EXECUTED_TYPE_FILTER: 'executed_type_filter',
  PENDING_TYPE_FILTER: 'pending_type_filter',
  FAILED_TYPE_FILTER: 'failed_type_filter',
  PARTIALLY_EXECUTED_TYPE_FILTER: 'partially_executed_type_filter',
  CANCELLED_TYPE_FILTER: 'cancelled_type_filter',
});

const STATUSES = ['EXECUTED', 'PENDING', 'FAILED', 'PARTIALLY_EXECUTED', 'CANCELLED'] as const;

interface OrdersFilterModalProps {
  isVisible: boolean;
  appliedFilter: AppliedFilter;
  /** The caller hides the sheet. */
  onApply: (filter: AppliedFilter) => void;
  onDismiss: () => void;
  /** One security's orders hold no baskets. */
  showTypes: boolean;
}

/** Narrows the orders by side, type and status. */
export function OrdersFilterModal({
  isVisible,
  appliedFilter,
  onApply,
  onDismiss,
  showTypes,
}: OrdersFilterModalProps) {
  const { orders_screen, general } = useActTranslations();
  const texts = orders_screen.filter_modal;
  const sides = general.order_direction_value_text;
  const [changes, setChanges] = useState<Partial<AppliedFilter>>({});
  const choice = { ...appliedFilter, ...changes };
  const choose = (change: Partial<AppliedFilter>) => setChanges({ ...changes, ...change });
  const apply = (filter: AppliedFilter) => {
    setChanges({});
    onApply(filter);
  };
  const dismiss = () => {
    setChanges({});
    onDismiss();
  };
  return (
    <ChoicePopup
      showTitleBar
      hasEqualButtons
      isVisible={isVisible}
      title={texts.title}
      primaryText={texts.apply_cta}
      primaryTestID={testIDs.APPLY_CTA}
      secondaryText={texts.reset_cta}
      secondaryTestID={testIDs.RESET_CTA}
      onPrimaryPress={() => apply(choice)}
      onSecondaryPress={() => apply(ALL_ORDERS)}
      onDismiss={dismiss}
    >
      <ZUITextView color="B03">{texts.description}</ZUITextView>
      <Group
        title={texts.side_text}
        filters={[
          { value: 'ALL', label: texts.all_text, testID: testIDs.ALL_FILTER },
          { value: 'BUY', label: sides.buy, testID: testIDs.BUY_FILTER },
          { value: 'SELL', label: sides.sell, testID: testIDs.SELL_FILTER },
        ]}
        selected={choice.sideFilter}
        onSelect={(sideFilter) => choose({ sideFilter })}
      />
      {showTypes && (
        <>
          <ZUIDivider />
          <Group
            title={texts.type_text}
            filters={[
              { value: 'ALL', label: texts.all_text, testID: testIDs.ALL_TYPE_FILTER },
              {
                value: 'INDIVIDUAL',
                label: texts.individual_text,
                testID: testIDs.INDIVIDUAL_TYPE_FILTER,
              },
              { value: 'BASKET', label: texts.basket_text, testID: testIDs.BASKET_TYPE_FILTER },
            ]}
            selected={choice.groupingTypeFilter}
            onSelect={(groupingTypeFilter) => choose({ groupingTypeFilter })}
          />
        </>
      )}
      <ZUIDivider />
      <Group
        title={texts.status_text}
        filters={[
          { value: 'ALL', label: texts.all_text },
          ...STATUSES.map((value) => ({
            value,
            label: general.order_status_value_text[value],
            testID: testIDs[`${value}_TYPE_FILTER`],
          })),
        ]}
        selected={choice.statusTypeFilter}
        onSelect={(statusTypeFilter) => choose({ statusTypeFilter })}
      />
    </ChoicePopup>
  );
}

interface GroupProps<Value extends string> {
  title: string;
  filters: readonly FilterItem<NoInfer<Value>>[];
  selected: Value;
  onSelect: (value: Value) => void;
}

function Group<Value extends string>({ title, filters, selected, onSelect }: GroupProps<Value>) {
  const styles = useStyles();
  const select = (value: Value) => {
    logAnalytics(ORDERS_EVENTS.buy_cell_button_click(value));
    onSelect(value);
  };
  return (
    <View style={styles.group}>
      <ZUITextView role="heading" variant="Sub3-Semi">
        {title}
      </ZUITextView>
      <Filters aria-label={title} filters={filters} selected={selected} onFilterSelect={select} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ group: { paddingVertical: spacing.s4 } }));
