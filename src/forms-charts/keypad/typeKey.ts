import { hasThousandsBehindComma } from '@/utils/decimal';

import { deleteStroke } from './numpadKeys';

export interface NumpadRules {
  /** Largest value of the text. Without one, or with 0, only the decimals are checked. */
  maxValue?: number;
  /** Most characters, the point included. Counts only beside a largest value. */
  maxLength?: number;
  /** A point on an empty text makes "0.", and an emptied text is reported as "0". */
  avoidEmpty?: boolean;
  disableDecimal?: boolean;
  /** Most digits after the point; 0 means any number. */
  maxDecimalPoints?: number;
}

interface Typed {
  text: string;
  /** What the owner is told. */
  reported: string;
}

function write(text: string, key: string, rules: NumpadRules): string | undefined {
  if (key === deleteStroke) return text.slice(0, -1);
  const [, decimals] = text.split(/[.,]/);
  // Without the point that a real keyboard has written, they would be digits of the whole number.
  if (rules.disableDecimal && decimals !== undefined) return undefined;
  if (rules.maxDecimalPoints && decimals !== undefined) {
    return decimals.length < rules.maxDecimalPoints ? text + key : undefined;
  }
  if (/[.,]/.test(key) && text === '' && rules.avoidEmpty) return `0${key}`;
  return text + key;
}

/**
 * The text after a key, or nothing when the key is refused. A real keyboard has a comma too. It is reported as a point,
 * and stays in the text until three digits tell that it stands between thousands.
 */
export function typeKey(text: string, key: string, rules: NumpadRules): Typed | undefined {
  const written = write(text, key, rules);
  if (written === undefined) return undefined;
  const next = hasThousandsBehindComma(written) ? written.replace(',', '') : written;
  const reported = next.replace(',', '.');
  const { maxValue, maxLength = 11, avoidEmpty } = rules;
  if (!maxValue) return { text: next, reported };
  // A second point makes the text no number, and no number is within the limit.
  const isWithinLimits =
    reported === '.' || (Number(reported) <= maxValue && next.length <= maxLength);
  // A text that the form has written may be beyond them, and must still get shorter.
  if (!isWithinLimits && key !== deleteStroke) return undefined;
  if (next === '00') return { text: '0', reported: '0' };
  return { text: next, reported: next === '' && avoidEmpty ? '0' : reported };
}
