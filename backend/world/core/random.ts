/**
 * A number from 0 up to 1, the same for the same seed and names, whatever was asked before:
 * `random(world.seed, 'AAPL:US', day)`.
 */
export function random(seed: number, ...names: (string | number)[]): number {
  let hash = seed | 0;
  for (const name of names) {
    if (typeof name === 'number') hash = mix(hash ^ Math.imul(name, 0x9e3779b1));
    else for (let at = 0; at < name.length; at += 1) hash = mix(hash ^ name.charCodeAt(at));
    // Tells "ab", "c" from "a", "bc".
    hash = mix(hash + 0x6d2b79f5);
  }
  return (hash >>> 0) / 2 ** 32;
}

/** Spreads each bit over all 32. */
function mix(value: number): number {
  let mixed = Math.imul(value ^ (value >>> 16), 0x21f0aaad);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
  return mixed ^ (mixed >>> 15);
}
