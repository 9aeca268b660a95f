import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';
import dayjs from '@/utils/dayjs';

import type { DatePickerProps } from './DatePicker.types';
import { getDateFromString } from './dateText';

/** Wheels in a sheet. Only its button takes the date over. */
function DateComponentIOS({
  visible,
  value,
  onChange,
  onDismiss,
  minDate,
  maxDate,
  format,
  confirmCta,
  cancelCta,
  Sheet,
}: DatePickerProps) {
  const { isDark } = useTheme();
  const [turned, setTurned] = useState<Date>();
  const date = turned ?? getDateFromString(value, minDate, maxDate, format);
  const close = () => {
    setTurned(undefined);
    onDismiss();
  };
  return (
    <Sheet
      isVisible={visible}
      confirmCta={confirmCta}
      cancelCta={cancelCta}
      onCancel={close}
      onConfirm={() => {
        onChange(dayjs(date).format(format));
        close();
      }}
    >
      <DateTimePicker
        mode="date"
        display="spinner"
        themeVariant={isDark ? 'dark' : 'light'}
        value={date}
        minimumDate={minDate}
        maximumDate={maxDate}
        onValueChange={(_, next) => setTurned(next)}
      />
    </Sheet>
  );
}

/** The system's own dialog, which opens beside the app's screens. */
export function DateComponentAndroid({
  visible,
  value,
  onChange,
  onDismiss,
  minDate,
  maxDate,
  format,
  confirmCta,
  cancelCta,
  display,
}: DatePickerProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display,
      value: getDateFromString(value, minDate, maxDate, format),
      minimumDate: minDate,
      maximumDate: maxDate,
      positiveButton: { label: confirmCta },
      negativeButton: { label: cancelCta },
      onDismiss,
      onValueChange: (_, date) => {
        onDismiss();
        onChange(dayjs(date).format(format));
      },
    }),
  );
  useEffect(() => {
    if (!visible) return undefined;
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [visible]);
  return null;
}

export const DatePicker = Platform.OS === 'ios' ? DateComponentIOS : DateComponentAndroid;
