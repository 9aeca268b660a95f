import { isAxiosError } from 'axios';

import type { ErrorBody } from '@/app/request/apiAction';

import type { AutomatedOnboardingStep } from './automatedSteps';

interface RunStep {
  label: string;
  status: 'waiting' | 'running' | 'done' | 'failed';
}

export interface Run {
  steps: readonly RunStep[];
  isOver: boolean;
  /** What went wrong, for the developer. */
  failure?: string;
}

type Execute = (
  steps: readonly AutomatedOnboardingStep[],
  onSuccess: () => void,
  onFailure: (reason?: unknown) => void,
) => unknown;

/** Outside the screen, which a logout takes away in the middle of the run. */
let current: Run | undefined;
const listeners = new Set<() => void>();
const set = (run: Run | undefined) => {
  current = run;
  listeners.forEach((listener) => listener());
};

function messageOf(reason: unknown) {
  if (isAxiosError<ErrorBody>(reason)) return reason.response?.data.message;
  return typeof reason === 'string' && reason ? reason : undefined;
}

const isSettled = ({ status }: RunStep) => status === 'done' || status === 'failed';

/**
 * Follows the steps of a run. `opening` names what comes before the first of them, if anything does: when that fails,
 * the run is over.
 */
function start(steps: readonly AutomatedOnboardingStep[], execute: Execute, opening?: string) {
  const labels = [...(opening ? [opening] : []), ...steps.map(({ label }) => label)];
  let run: Run = {
    isOver: false,
    steps: labels.map((label, index) => ({
      label,
      status: opening && index === 0 ? 'running' : 'waiting',
    })),
  };
  set(run);

  const mark = (index: number, status: RunStep['status'], reason?: unknown) => {
    const marked = run.steps.map((step, place) => (place === index ? { ...step, status } : step));
    const failed = marked.filter((step) => step.status === 'failed').map(({ label }) => label);
    run = {
      steps: marked,
      isOver: marked.every(isSettled) || (opening !== undefined && marked[0]?.status === 'failed'),
      failure:
        failed.length > 0
          ? [`Failed: ${failed.join(', ')}.`, messageOf(reason)].filter(Boolean).join(' ')
          : undefined,
    };
    set(run);
  };

  const first = opening ? 1 : 0;
  const followed = steps.map(({ completeStep, ...step }, index) => ({
    ...step,
    completeStep: (onSuccess: () => void, onFailure: () => void) => {
      if (opening) mark(0, 'done');
      const place = index + first;
      mark(place, 'running');
      return completeStep(
        () => {
          mark(place, 'done');
          onSuccess();
        },
        () => {
          mark(place, 'failed');
          onFailure();
        },
      );
    },
  }));
  const fail = (reason?: unknown) => {
    if (opening && run.steps[0]?.status === 'running') mark(0, 'failed', reason);
  };
  const succeed = () => {
    if (opening && steps.length === 0) mark(0, 'done');
  };
  execute(followed, succeed, fail);
}

export const automatedRun = {
  start,
  get: () => current,
  forget: () => set(undefined),
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
