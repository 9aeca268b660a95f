import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import {
  setTransferDetails,
  type StandingInstructionsState,
} from '@/funding/recurring/store/standingInstructionsSlice';
import type { AppThunk } from '@/store/types';

/** The customer's recurring transfers. */
export const getStandingInstructionDetails = (): AppThunk => (dispatch) => {
  dispatch(
    apiAction<StandingInstructionsState['data']>({
      url: ApiUrls.STANDING_INSTRUCTIONS,
      onSuccess: (data) => dispatch(setTransferDetails(data)),
    }),
  );
};
