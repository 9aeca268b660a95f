import { apiAction } from '@/app/request/apiAction';
import { type LoadOptions, useLoad } from '@/app/request/useLoad';
import { ApiUrls } from '@/constants/endpoints';
import { ProductEnum } from '@/constants/products';
import { useAppDispatch } from '@/store/hooks';
import type { KycAnswer } from '@/store/user/records';

import type { OptionsAnswers } from './answers';

interface OptionsApplication {
  /** The first step that isn't done; none once options may be traded. */
  nextStep?: string;
  answers: OptionsAnswers;
}

const toApplication = ({
  accountSetupStatus: steps,
  optionsInvestmentDetails,
}: KycAnswer): OptionsApplication => ({
  nextStep: Array.isArray(steps)
    ? steps.find(({ status }) => status === 'ACTIVE' || status === 'INCOMPLETE')?.key
    : Object.entries(steps ?? {}).find(([, isDone]) => !isDone)?.[0],
  answers: optionsInvestmentDetails ?? {},
});

/** How far the application has come. Every option chain asks, so it leaves the onboarding's steps in the store alone. */
export function useOptionsApplication(options?: LoadOptions) {
  const dispatch = useAppDispatch();
  return useLoad<OptionsApplication>(
    (done, failed) =>
      dispatch(
        apiAction<KycAnswer>({
          url: ApiUrls.ACCOUNT_KYC_DETAILS,
          data: { serviceType: ProductEnum.ACTIVE_TRADING, flow: 'OPTIONS' },
          onSuccess: (answer) => done(toApplication(answer)),
          onFailure: failed,
        }),
      ),
    options,
  );
}
