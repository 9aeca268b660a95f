import type { ReactNode } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch } from '@/store/hooks';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

/** Outside the onboarding nobody has loaded the documents on file, which a form has to know in order to replace them. */
export function WithKycDetails({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { isLoading, hasFailed, retry } = useLoad((done, failed) =>
    dispatch(fetchKycDetails(done, failed)),
  );
  if (isLoading) return <Loader />;
  return hasFailed ? <LoadFailed onRetry={retry} /> : children;
}
