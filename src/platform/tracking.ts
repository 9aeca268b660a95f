import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import type { Tracking } from './tracking.types';

const names = {
  [PermissionStatus.GRANTED]: 'authorized',
  [PermissionStatus.DENIED]: 'denied',
  [PermissionStatus.UNDETERMINED]: 'not-determined',
} as const;

export const tracking: Tracking = {
  getStatus: async () => names[(await getTrackingPermissionsAsync()).status],
  request: async () => names[(await requestTrackingPermissionsAsync()).status],
};
