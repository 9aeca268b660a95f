import { useInlineLoader } from '@/app/init/useInlineLoader';
import { step, useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { useAppDispatch } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { uploadAIDocs } from '@/store/user/kycUpdateThunks';
import { resetPortfolioContentData } from '@/wealth/catalogue/store/slice';

/** Sends the application, with documents or without, and reads back how it stands. */
export function useAccreditedRequest() {
  const dispatch = useAppDispatch();
  const { submitSteps, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.AI_ONBOARDING, isSubmitting);

  const apply = (body: Parameters<typeof uploadAIDocs>[0], onDone?: () => void) =>
    submitSteps(
      async () => {
        await step((done, failed) => dispatch(uploadAIDocs(body, done, failed)));
        dispatch(resetPortfolioContentData());
        // The application is in, also when the account can't be read back.
        await step((done) => dispatch(fetchUserInfoData(() => done(), done)));
      },
      { lookAt: null, onDone },
    );

  return { apply, isApplying: isSubmitting };
}
