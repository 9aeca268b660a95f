import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

/** Stands in for the instructions, which are of no use without our account numbers. */
export function MethodsUnloaded({ isLoading, retry }: { isLoading: boolean; retry: () => void }) {
  return isLoading ? <Loader /> : <LoadFailed onRetry={retry} />;
}
