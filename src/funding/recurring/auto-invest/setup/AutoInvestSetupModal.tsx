import { useState } from 'react';
import { View } from 'react-native';

import { daysData, TRANSFER_FREQUENCIES, TransferFrequency } from '@/constants/money';
import { useTranslations } from '@/localisation/context';
import {
  isByWeekday,
  type Schedule,
  type TransferDay,
  withFrequency,
} from '@/shared/funding/transferDay';
import { ChipItem } from '@/ui/controls/ChipItem';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { autoInvestSetupTestIds as ids, calenderViewTestIds as calendarIds } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const WEEK = [1, 2, 3, 4, 5, 6, 7];
const MONTH = [0, 7, 14, 21, 28].map((start) => WEEK.map((day) => start + day));
const LAST_DAY = 31;
/** Every month has these. */
const SAFE_DAYS = 28;
/** The same for every frequency, so that its chips stay under the finger. */
const CONTENT_HEIGHT = 280;

interface ChoiceProps {
  schedule: Schedule;
  onUpdate: (schedule: Schedule) => void;
  /** Also after an update */
  onDismiss: () => void;
}

/** Asks how often and on which day the money is transferred. */
export function AutoInvestSetupModal({
  isVisible,
  ...choice
}: ChoiceProps & { isVisible: boolean }) {
  const { recurring } = useTranslations();
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={recurring.modal_title}
      onDismiss={choice.onDismiss}
    >
      <Choice {...choice} />
    </ZelBottomSheetModal>
  );
}

/** Lives as long as the sheet is open: what wasn't confirmed is forgotten. */
function Choice({ schedule, onUpdate, onDismiss }: ChoiceProps) {
  const styles = useStyles();
  const { recurring, recurring_transfer_rules, brand_refresh } = useTranslations();
  const texts = brand_refresh.auto_invest_screen.setup_section;
  const [chosen, setChosen] = useState(() => withFrequency(schedule, schedule.frequency));
  const { frequency, day } = chosen;
  const update = () => {
    onUpdate(chosen);
    onDismiss();
  };
  const dayChip = (one: TransferDay, label: string, testID: string, name = label) => (
    <ChipItem
      key={label}
      label={label}
      aria-label={name}
      isSelected={one === day}
      testID={testID}
      onPress={() => setChosen({ frequency, day: one })}
    />
  );
  const calendar = isByWeekday(frequency) ? (
    <View style={styles.row} testID={calendarIds.WEEKLY_CALENDAR}>
      {daysData.map((weekday, index) =>
        dayChip(
          weekday,
          recurring_transfer_rules.short_weekdays[index] ?? weekday.label,
          calendarIds.WEEK_DAY,
          recurring_transfer_rules.weekdays[index],
        ),
      )}
    </View>
  ) : (
    <View style={styles.month} testID={calendarIds.MONTHLY_CALENDAR}>
      {MONTH.map((week) => (
        <View key={week[0]} style={styles.row}>
          {week.map((date) =>
            date <= LAST_DAY ? (
              dayChip(date, String(date), calendarIds.EACH_DATE)
            ) : (
              <View key={date} style={styles.gap} />
            ),
          )}
        </View>
      ))}
    </View>
  );
  return (
    <>
      <View style={styles.content}>
        <RadioGroup aria-label={recurring.frequency_label} style={styles.row}>
          {TRANSFER_FREQUENCIES.map((one) => (
            <ChipItem
              key={one}
              isWord
              label={recurring_transfer_rules.recurringBuyOptions[one]}
              isSelected={one === frequency}
              testID={ids.FREQUENCY_ITEM}
              onPress={() => setChosen(withFrequency(chosen, one))}
            />
          ))}
        </RadioGroup>
        {frequency === TransferFrequency.DAILY ? (
          <TextView color="materialOnSurfaceVariant">{texts.daily_text}</TextView>
        ) : (
          <RadioGroup
            aria-label={texts.repeat_on_label}
            style={styles.month}
            testID={calendarIds.CALENDAR_CONTAINER}
          >
            <TextView upperCase variant="Label4-Wide" color="materialOnSurfaceVariant">
              {texts.repeat_on_label}
            </TextView>
            {calendar}
          </RadioGroup>
        )}
        {frequency === TransferFrequency.MONTHLY && Number(day) > SAFE_DAYS && (
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {texts.month_end_text}
          </TextView>
        )}
      </View>
      <ZelButton size="large" testID={ids.UPDATE_CTA} onPress={update}>
        {texts.done_cta}
      </ZelButton>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { minHeight: CONTENT_HEIGHT, gap: spacing.s4, paddingBottom: spacing.s2 },
  month: { gap: spacing.s2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  // As wide as a chip, which has a border.
  gap: { flex: 1, paddingHorizontal: 1 },
}));
