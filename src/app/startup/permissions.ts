import { tracking } from '@/platform/tracking';
import { captureMessage } from '@/services/crashReporting';
import { hasPermission, requestPermission } from '@/services/push';

export async function askForNotifications() {
  try {
    if (!(await hasPermission())) await requestPermission();
  } catch (error) {
    captureMessage('Failed to request notification permission', { error });
  }
}

/** The status without asking. */
export const getTrackingStatus = () => tracking.getStatus();

/** Asks, and answers what the customer chose; nothing when asking failed. */
export async function requestTrackingPermission() {
  try {
    return await tracking.request();
  } catch (error) {
    captureMessage('Error in requesting tracking permission', { error });
    return undefined;
  }
}
