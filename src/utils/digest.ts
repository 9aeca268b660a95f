/**
 * The same short text for the same value, from which nobody can read it. Answers at once, unlike the phone's own. It
 * tells what is known from what isn't, and protects nothing: whoever guesses the value can check the guess.
 */
export function digest(value: unknown): string {
  let left = 0xdeadbeef;
  let right = 0x41c6ce57;
  const text = JSON.stringify(value);
  for (let place = 0; place < text.length; place += 1) {
    const sign = text.charCodeAt(place);
    left = Math.imul(left ^ sign, 0x9e3779b1);
    right = Math.imul(right ^ sign, 0x5f356495);
  }
  left =
    Math.imul(left ^ (left >>> 16), 0x85ebca6b) ^ Math.imul(right ^ (right >>> 13), 0xc2b2ae35);
  right =
    Math.imul(right ^ (right >>> 16), 0x85ebca6b) ^ Math.imul(left ^ (left >>> 13), 0xc2b2ae35);
  return [left, right].map((half) => (half >>> 0).toString(36)).join('.');
}
