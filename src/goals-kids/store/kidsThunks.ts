import { apiAction } from '@/app/request/apiAction';
import { takeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

import { selectKidsData } from './kidsSelectors';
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
        onSuccess: (received) => {
          const kids = takeRecords(received, 'id', 'name');
          onSuccess?.(kids);
          dispatch(setKidsData(kids));
        },
        onFailure: ({ message }) => dispatch(setKidsDataFailure({ error: { message } })),
      }),
    );
  };

/** Shows a child as the server has stored it, whatever becomes of the list's reload. */
export const keepKid =
  (kid: KidRecord): AppThunk =>
  (dispatch, getState) => {
    const kids = selectKidsData(getState());
    const isKnown = kids.some(({ id }) => id === kid.id);
    dispatch(
      setKidsData(isKnown ? kids.map((one) => (one.id === kid.id ? kid : one)) : [...kids, kid]),
    );
  };

/** The same for one that is gone. */
export const dropKid =
  (kidId: string): AppThunk =>
  (dispatch, getState) =>
    void dispatch(setKidsData(selectKidsData(getState()).filter(({ id }) => id !== kidId)));
