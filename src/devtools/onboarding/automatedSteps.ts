import type { StepKey } from '@/constants/stepKeys';
import { getStore } from '@/store/access';
import type { AppThunk } from '@/store/types';

type Callback = () => void;

/** One step of an automated onboarding. */
export interface AutomatedOnboardingStep {
  label: string;
  /** The step's key; a second request of the same step has an ending of its own. */
  value: StepKey | `${StepKey}_${number}`;
  /** Kept once the request has succeeded. A broken one brings no reason: the failure was told before. */
  completeStep: (onSuccess: Callback, onFailure: Callback) => Promise<void>;
}

/** Sends what a thunk sends, and waits for its outcome. */
export const asyncActionCreator = <Payload>(
  payload: Payload,
  onSuccess: Callback,
  onFailure: Callback,
  create: (payload: Payload, onSuccess: Callback, onFailure: Callback) => AppThunk<unknown>,
) =>
  new Promise<void>((resolve, reject) => {
    const succeed = () => {
      onSuccess();
      resolve();
    };
    const fail = () => {
      onFailure();
      // oxlint-disable-next-line prefer-promise-reject-errors
      reject();
    };
    getStore().dispatch(create(payload, succeed, fail));
  });

const DIGITS = '0123456789';
const CHARACTERS = `ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz${DIGITS}`;

/** For values of test accounts, not for secrets. */
export function getRandomString(length: number, isNumeric = false) {
  const alphabet = isNumeric ? DIGITS : CHARACTERS;
  const pick = () => alphabet[Math.floor(Math.random() * alphabet.length)];
  return Array.from({ length: Math.max(0, length) }, pick).join('');
}

/**
 * One after the other: each reads what the ones before it have stored. The run goes on after a failure, which
 * `onFailure` hears of twice: from the step and from here. `onSuccess` belongs to the last step.
 */
export async function runSteps(
  steps: readonly AutomatedOnboardingStep[],
  onSuccess: Callback,
  onFailure: Callback,
) {
  for (const step of steps) {
    try {
      await step.completeStep(step === steps.at(-1) ? onSuccess : () => {}, onFailure);
    } catch {
      onFailure();
    }
  }
}
