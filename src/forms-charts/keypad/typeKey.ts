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
  /** What the owner is told, where it isn't the text. */
  reported?: string;
}

function write(text: string, key: string, rules: NumpadRules): string | undefined {
  if (key === deleteStroke) return text.slice(0, -1);
  if (key === '.' && rules.disableDecimal) return undefined;
  const [, decimals] = text.split('.');
  if (rules.maxDecimalPoints && decimals !== undefined) {
    return decimals.length < rules.maxDecimalPoints ? text + key : undefined;
  }
  if (key === '.' && text === '' && rules.avoidEmpty) return '0.';
  return text + key;
}

/** The text after a key, or nothing when the key is refused. */
export function typeKey(text: string, key: string, rules: NumpadRules): Typed | undefined {
  const next = write(text, key, rules);
  if (next === undefined) return undefined;
  const { maxValue, maxLength = 11, avoidEmpty } = rules;
  if (!maxValue) return { text: next };
  // A second point makes the text no number, and no number is within the limit.
  const isWithinLimits = next === '.' || (Number(next) <= maxValue && next.length <= maxLength);
  // A text that the form has written may be beyond them, and must still get shorter.
  if (!isWithinLimits && key !== deleteStroke) return undefined;
  if (next === '00') return { text: '0' };
  if (next === '' && avoidEmpty) return { text: next, reported: '0' };
  return { text: next };
}
