// What the phones' engine lacks and the app uses. The rest of what it lacks is kept out by `lib` in
// tsconfig.json and by the restricted globals and properties in .oxlintrc.json.

function toSorted<T>(this: T[], compare?: (one: T, other: T) => number) {
  return Array.from(this).sort(compare);
}

if (!Array.prototype.toSorted)
  Object.defineProperty(Array.prototype, 'toSorted', {
    value: toSorted,
    writable: true,
    configurable: true,
  });
