import { IS_BUILD_FOR_STORE } from '@/constants/build';

/** What a check is made for. */
export const RecaptchaDefaultActions = { SIGNUP: 'SIGNUP' } as const;
export type RecaptchaAction = keyof typeof RecaptchaDefaultActions;

/**
 * The captcha that runs unseen. A deployment brings its key and its client; without them test builds send a
 * token that only the local backend takes, and store builds have none.
 */
const recaptcha = {
  execute: (action: RecaptchaAction): Promise<string | null> =>
    Promise.resolve(IS_BUILD_FOR_STORE ? null : `local-${action.toLowerCase()}`),
};

/** A token for the backend, or null when there is none to be had. */
export const executeRecaptchaAction = (action: RecaptchaAction) =>
  recaptcha.execute(action).catch(() => null);
