import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

import { type KidRecord, setKidsData, setKidsDataFailure } from './kidsSlice';

/** `onSuccess` runs before the store holds the list, so it uses its argument. */
export const fetchAllKidsData =
  (onSuccess?: (kids: KidRecord[]) => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<KidRecord[]>({
        url: ApiUrls.GET_ALL_KIDS,
        showLoader: false,
        showMessage: false,
        onSuccess: (kids) => {
          onSuccess?.(kids);
          dispatch(setKidsData(kids));
        },
        onFailure: ({ message }) => dispatch(setKidsDataFailure({ error: { message } })),
      }),
    );
  };
