import { useEffect, useEffectEvent, useRef } from 'react';

import { DATE_FORMAT_BACKEND as FORMAT } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

import type { DatePickerProps } from './DatePicker.types';
import { readDay } from './dateText';

const write = (date: Date | undefined) => date && dayjs(date).format(FORMAT);

/** The browser's own calendar. It hangs on an input that is laid unseen under the field. */
export function DatePicker({
  visible,
  value,
  onChange,
  onDismiss,
  minDate,
  maxDate,
  format,
}: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  const open = useEffectEvent(() => {
    input.current?.showPicker();
    // From here on the browser opens and closes it.
    onDismiss();
  });
  useEffect(() => {
    if (visible) open();
  }, [visible]);
  return (
    <input
      ref={input}
      type="date"
      // Without a button that clears it.
      required
      aria-hidden
      tabIndex={-1}
      value={write(readDay(value, format)) ?? ''}
      min={write(minDate)}
      max={write(maxDate)}
      onChange={({ target }) => onChange(dayjs(target.value, FORMAT).format(format))}
      style={{ position: 'absolute', inset: 0, opacity: 0, pointerEvents: 'none' }}
    />
  );
}
