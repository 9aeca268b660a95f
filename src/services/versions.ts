/** Compares "1.2.3" with "1.10". A part that is missing counts as 0, one that is no number as equal. */
export function isSecondVersionNewer(first?: string, second?: string): boolean {
  if (!first || !second) return false;
  const [installed, offered] = [first, second].map((version) => version.split('.').map(Number));
  if (!installed || !offered) return false;
  for (let index = 0; index < Math.max(installed.length, offered.length); index++) {
    const difference = (offered[index] ?? 0) - (installed[index] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}
