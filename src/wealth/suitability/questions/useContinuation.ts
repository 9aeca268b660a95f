import type { RouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';

export interface QuestionsParams {
  /** What comes next is the caller's business. */
  onSubmit?: RouteCallback;
}

/** Without a caller to go on with, the way leads back. */
export function useContinuation({ onSubmit }: QuestionsParams) {
  const { goBack } = useAppNavigation();
  return () => (onSubmit?.run ? onSubmit.run() : goBack());
}
