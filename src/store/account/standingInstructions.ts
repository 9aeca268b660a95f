import { apiAction } from '@/app/request/apiAction';
import { takeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import {
  setTransferDetails,
  type StandingInstructionsState,
} from '@/funding/recurring/store/standingInstructionsSlice';
import type { AppThunk } from '@/store/types';

/** The customer's recurring transfers. */
export const getStandingInstructionDetails = (): AppThunk => (dispatch) => {
  dispatch(
    apiAction<Required<StandingInstructionsState['data']>>({
      url: ApiUrls.STANDING_INSTRUCTIONS,
      onSuccess: (answer) => {
        const needed = [
          'id',
          'status',
          'fromPortfolio',
          'toPortfolio',
          'amount',
          'currency',
        ] as const;
        const standingInstructions = takeRecords(answer.standingInstructions, ...needed);
        dispatch(setTransferDetails({ standingInstructions }));
      },
    }),
  );
};
