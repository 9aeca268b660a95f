import type { Tracking } from './tracking.types';

export const tracking: Tracking = {
  getStatus: () => Promise.resolve('unavailable'),
  request: () => Promise.resolve('unavailable'),
};
