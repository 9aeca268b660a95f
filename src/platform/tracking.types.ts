/** Whether other companies may recognise this phone. "unavailable" where nobody asks. */
type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

export interface Tracking {
  getStatus(): Promise<TrackingStatus>;
  /** Asks the customer, once in the life of the installation. */
  request(): Promise<TrackingStatus>;
}
