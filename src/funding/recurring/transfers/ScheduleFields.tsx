import { daysData, TRANSFER_FREQUENCIES, TransferFrequency } from '@/constants/money';
import { useTranslations } from '@/localisation/context';
import {
  getDayText,
  isByWeekday,
  type Schedule,
  type TransferDay,
  withFrequency,
} from '@/shared/funding/transferDay';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { standingInstructionTestIDs as ids } from './testIds';

const DATES = Array.from({ length: 31 }, (_, index) => index + 1);
/** Every month has these. */
const SAFE_DAYS = 28;

interface ScheduleFieldsProps {
  schedule: Schedule;
  dayError?: string;
  disabled: boolean;
  onChange: (schedule: Schedule) => void;
}

/** How often money is transferred, and on which day. */
export function ScheduleFields({ schedule, dayError, disabled, onChange }: ScheduleFieldsProps) {
  const {
    recurring,
    recurring_transfer_rules: rules,
    recurring_transfer_form: texts,
  } = useTranslations();
  const { frequency, day } = schedule;
  const days: readonly TransferDay[] = isByWeekday(frequency) ? daysData : DATES;
  return (
    <>
      <ZUISingleSelectBottomSheet
        dismissKeyboardOnPress
        label={recurring.frequency_label}
        bottomSheetTitle={recurring.modal_title}
        menuItems={TRANSFER_FREQUENCIES.map((value) => ({
          value,
          label: rules.recurringBuyOptions[value],
        }))}
        value={frequency}
        disabled={disabled}
        testID={ids.FREQUENCY}
        onSelect={(chosen) => onChange(withFrequency(schedule, chosen))}
      />
      {frequency !== TransferFrequency.DAILY && (
        <ZUISingleSelectBottomSheet<TransferDay>
          dismissKeyboardOnPress
          label={recurring.transferOn}
          menuItems={days.map((value) => ({ value, label: getDayText(value, rules) }))}
          value={day}
          error={dayError}
          disabled={disabled}
          testID={ids.DAY}
          onSelect={(chosen) => onChange({ frequency, day: chosen })}
        />
      )}
      {frequency === TransferFrequency.MONTHLY && Number(day) > SAFE_DAYS && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.month_end_text}
        </ZUITextView>
      )}
    </>
  );
}
