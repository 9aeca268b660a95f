import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Shows the store's own sheet for a rating. Answers whether there is one; the customer may still not get to see it. */
export async function askForReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
