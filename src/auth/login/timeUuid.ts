import { getRandomBytes } from 'expo-crypto';

/** From the calendar's reform in 1582, where such ids begin to count, to 1970. */
const OFFSET = 12_219_292_800_000n;

/** An id that carries the moment at which it was made (version 1). */
export function createTimeUuid(now = Date.now()): string {
  // In steps of 100 nanoseconds.
  const time = ((BigInt(now) + OFFSET) * 10_000n).toString(16).padStart(15, '0');
  const bytes = [...getRandomBytes(8)];
  // Marks the variant, and a node that is no network card's address.
  const marked = bytes.map((byte, index) => {
    if (index === 0) return (byte & 0x3f) | 0x80;
    return index === 2 ? byte | 1 : byte;
  });
  const rest = marked.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  return [
    time.slice(7),
    time.slice(3, 7),
    `1${time.slice(0, 3)}`,
    rest.slice(0, 4),
    rest.slice(4),
  ].join('-');
}
