import { blockCodes } from '@backend/world/customer/codes';
import { askForCaptcha } from '@backend/world/customer/passwords';

import type { Situation } from '.';

export const auth = {
  'second factor': (_world, customer) => {
    customer.secondFactor = ['SMS', 'CALL', 'EMAIL'];
  },
  'captcha at login': askForCaptcha,
  'code sending blocked': blockCodes,
} satisfies Record<string, Situation>;
