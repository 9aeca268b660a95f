import { useState } from 'react';

import { FormField } from '@/forms-charts/form/FormField';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/pencil-simple';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeOrders';
import type { RecurringFrequency } from '@/trade/orders/store/RRuleWrapper';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getFrequencyText } from './frequency';
import { type FrequencyOffer, RBsetupModal } from './RBsetupModal';
import { SettingRow } from './SettingRow';

const testIds = addPackage({
  FEQUENCY_SELECT_FIELD: 'frequency_select_field',
  FEQUENCY_TEXT: 'frequency_text',
  FEQUENCY_TIMELINE: 'frequency_timeline',
});

const Pencil = createIcon(regular, phosphor);

/** How often a recurring buy repeats, as a field of a form. */
export const FrequencySelectField = (props: FrequencyOffer & { name: string }) => (
  <FormField {...props} component={FequencySelect} />
);

interface FequencySelectProps extends FrequencyOffer {
  value: RecurringFrequency;
  onChange: (frequency: RecurringFrequency) => void;
}

function FequencySelect({ value, onChange, showMonthlyOnly, disableDaily }: FequencySelectProps) {
  const styles = useStyles();
  const label = useActTranslations().trade_screen.frequency_text;
  const [isChoosing, setChoosing] = useState(false);
  const caption = getFrequencyText(value.selectedType, value.recurringTimeLine);
  return (
    <SettingRow label={label} labelTestID={testIds.FEQUENCY_TEXT}>
      <AnimatedRipple
        role="button"
        aria-label={`${label}, ${caption}`}
        showRipple={false}
        style={styles.choice}
        onPress={() => {
          logAnalytics(RECURRING_BUY_EVENTS.handleEdit());
          setChoosing(true);
        }}
      >
        <ZUITextView variant="Caption1-Semi" color="B07" testID={testIds.FEQUENCY_TIMELINE}>
          {caption}
        </ZUITextView>
        <ZUIIcon source={Pencil} size={16} color="B07" testID={testIds.FEQUENCY_SELECT_FIELD} />
      </AnimatedRipple>
      <RBsetupModal
        isVisible={isChoosing}
        selectedFrequencyType={value.selectedType}
        selectedRecurringTimeLine={value.recurringTimeLine}
        isDayProposed={value.isDayProposed}
        showMonthlyOnly={showMonthlyOnly}
        disableDaily={disableDaily}
        onUpdate={onChange}
        onDismiss={() => setChoosing(false)}
      />
    </SettingRow>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
