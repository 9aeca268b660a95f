export const services = {
  CLIENT: '/clients',
  /** Followed by the id. */
  SEND_APPSFLYER_ID: '/account/attribution/',
  INITIATINGDEVICESENROLLMENT: '/auth/devices/enrolment',
  FINISHDEVICEENROLLMENT: '/auth/devices/enrolment/finish',
} as const;
