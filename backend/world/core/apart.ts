/**
 * Runs what belongs to one customer among others: when it fails, it is reported, and the others
 * go on. In a test, the report is a failure.
 */
export function runApart(run: () => void): void {
  try {
    run();
  } catch (error) {
    // oxlint-disable-next-line no-console -- For whoever works on the backend.
    console.error(error);
  }
}
