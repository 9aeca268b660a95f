import { useEffect, useEffectEvent, useRef } from 'react';

import { DATE_FORMAT_BACKEND as FORMAT } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

import type { DatePickerProps } from './DatePicker.types';
import { readWritten } from './dateText';

const write = (date: Date | undefined) => date && dayjs(date).format(FORMAT);

/** iPhones show the calendar to nobody but who touches its input. */
const LOOK = `.date-picker { position: absolute; inset: 0; opacity: 0; pointer-events: none }
@supports (-webkit-touch-callout: none) {
  .date-picker { left: auto; width: 44px; height: 100%; pointer-events: auto }
}`;

/**
 * The browser's own calendar. It hangs on an input that lies unseen over the field's box: on iPhones only over the
 * calendar button, whose touches it takes.
 */
export function DatePicker({
  visible,
  disabled,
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
    <>
      <style href="date-picker" precedence="default">
        {LOOK}
      </style>
      <input
        ref={input}
        type="date"
        className="date-picker"
        disabled={disabled}
        // Without a button that clears it, which iPhones have all the same.
        required
        aria-hidden
        tabIndex={-1}
        value={write(readWritten(value, format)) ?? ''}
        min={write(minDate)}
        max={write(maxDate)}
        onChange={({ target }) =>
          onChange(target.value && dayjs(target.value, FORMAT).format(format))
        }
      />
    </>
  );
}
