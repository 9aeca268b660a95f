import { useState } from 'react';
import { View } from 'react-native';

import { daysData, FREQUENCIES, RecurringBuyTypeEnum } from '@/constants/money';
import { DAYS_BASED_ON_MONTH_SELECTION } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { RECURRING_BUY_EVENTS } from '@/services/analytics/tradeOrders';
import type { RecurringFrequency } from '@/trade/orders/store/RRuleWrapper';
import { ChipItem } from '@/ui/controls/ChipItem';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getChosenDay, toFrequency } from './frequency';

const testIds = addPackage({ UPDATE_CTA: 'submit_cta', CHIP_ITEM: 'chip_item' });

const { DAILY, MONTHLY } = RecurringBuyTypeEnum;

const WEEK = [1, 2, 3, 4, 5, 6, 7];
const MONTH = [0, 7, 14, 21, 28].map((start) => WEEK.map((day) => start + day));
/** The same for every frequency, so that its chips stay under the finger. */
const CONTENT_HEIGHT = 300;

export interface FrequencyOffer {
  showMonthlyOnly?: boolean;
  disableDaily?: boolean;
}

interface ChoiceProps extends FrequencyOffer {
  selectedFrequencyType: RecurringBuyTypeEnum;
  /** Today's unless told. */
  selectedRecurringTimeLine?: unknown;
  /** Nobody has chosen that day yet. */
  isDayProposed?: boolean;
  onUpdate: (frequency: RecurringFrequency) => void;
  /** Also after an update. */
  onDismiss: () => void;
}

/** Asks how often and on which day a recurring buy is made. */
export function RBsetupModal({ isVisible, ...choice }: ChoiceProps & { isVisible: boolean }) {
  const { caption } = useActTranslations().trade_screen.frequency_sheet;
  return (
    <ActBottomSheet isVisible={isVisible} title={caption} onDismiss={choice.onDismiss}>
      <Choice {...choice} />
    </ActBottomSheet>
  );
}

/** Lives as long as the sheet is open: what wasn't confirmed is forgotten. */
function Choice({
  selectedFrequencyType,
  selectedRecurringTimeLine,
  isDayProposed = false,
  showMonthlyOnly = false,
  disableDaily = false,
  onUpdate,
  onDismiss,
}: ChoiceProps) {
  const styles = useStyles();
  const { frequency_sheet: texts, dropdown_text } = useActTranslations().trade_screen;
  const offered = FREQUENCIES.filter((type) =>
    showMonthlyOnly ? type === MONTHLY : type !== DAILY || !disableDaily,
  );
  const [frequency, setFrequency] = useState(() => {
    const current = toFrequency(
      offered.includes(selectedFrequencyType) ? selectedFrequencyType : MONTHLY,
      selectedRecurringTimeLine,
    );
    return isDayProposed ? { ...current, isDayProposed } : current;
  });
  const { selectedType: type, recurringTimeLine: shownDay } = frequency;
  const chooseType = (next: RecurringBuyTypeEnum) => {
    logAnalytics(RECURRING_BUY_EVENTS.handleRecurringFrequency(next));
    setFrequency(toFrequency(next, getChosenDay(frequency)));
  };
  const dayChip = (day: unknown, label: string, name = label) => (
    <ChipItem
      key={label}
      label={label}
      aria-label={name}
      isSelected={day === shownDay}
      onPress={() => {
        logAnalytics(RECURRING_BUY_EVENTS.handleRepeatOn(name));
        setFrequency(toFrequency(type, day));
      }}
    />
  );
  const dayLabel = type === MONTHLY ? texts.day_of_month_text : texts.day_of_week_text;
  const isMonthEnd = typeof shownDay === 'number' && shownDay in DAYS_BASED_ON_MONTH_SELECTION;

  return (
    <>
      <View style={styles.content}>
        <RadioGroup aria-label={dropdown_text.frequency_caption} style={styles.row}>
          {offered.map((one) => (
            <ChipItem
              key={one}
              isWord
              label={one}
              isSelected={one === type}
              onPress={() => chooseType(one)}
            />
          ))}
        </RadioGroup>
        {type !== DAILY && (
          <RadioGroup aria-label={dayLabel} style={styles.days}>
            <ZUITextView upperCase variant="Label4-Wide" color="B03">
              {dayLabel}
            </ZUITextView>
            {type === MONTHLY ? (
              MONTH.map((week) => (
                <View key={week[0]} style={styles.row}>
                  {week.map((day) =>
                    day <= 31 ? dayChip(day, String(day)) : <View key={day} style={styles.gap} />,
                  )}
                </View>
              ))
            ) : (
              <View style={styles.row}>
                {daysData.map((day) => dayChip(day, day.label, day.fullForm))}
              </View>
            )}
          </RadioGroup>
        )}
        <ZUITextView variant="Caption1-Reg" color="B03">
          {isMonthEnd ? dropdown_text.month_end_text : dropdown_text.frequency_captions[type]}
        </ZUITextView>
      </View>
      <ZUIButton
        size="large"
        testID={testIds.UPDATE_CTA}
        onPress={() => {
          onUpdate(frequency);
          onDismiss();
        }}
      >
        {texts.done_cta}
      </ZUIButton>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { minHeight: CONTENT_HEIGHT, gap: spacing.s4, paddingBottom: spacing.s2 },
  days: { gap: spacing.s2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  // As wide as a chip, which has a border.
  gap: { flex: 1, paddingHorizontal: 1 },
}));
