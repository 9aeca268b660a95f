import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { UserFlags } from '@/constants/flags';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';

import type { AccountMetadata } from './records';
import { getAccessToken, selectUserAccountMetadata } from './selectors';
import { accountMetadataStored, setUserAccountMetadata, updateUserAccountMetadata } from './slice';

type OnFailure = (failure: Failure) => void;

const hasUnsent = ({ userReducer }: RootState) =>
  Object.keys(userReducer.unsentAccountMetadata).length > 0;

/** The last request of each store, which is known here by its `getState`. */
const queues = new WeakMap<object, Promise<void>>();

/**
 * One at a time, since an older map that arrives last would win. The next one takes all that has changed meanwhile.
 * `known` is what the account remembers, if that has just been asked.
 */
const sendAccountMetadata =
  (onFailure?: OnFailure, known?: AccountMetadata): AppThunk =>
  (dispatch, getState) => {
    const accessToken = getAccessToken(getState());
    const isOver = () => getAccessToken(getState()) !== accessToken || !hasUnsent(getState());
    const load = () =>
      new Promise<AccountMetadata | undefined>((onFinish) => {
        let remembered: AccountMetadata | undefined;
        dispatch(
          apiAction<AccountMetadata>({
            url: ApiUrls.USER_ACCOUNT_METADATA,
            onSuccess: (metadata) => {
              remembered = metadata ?? {};
            },
            onFailure,
            onFinish: () => onFinish(remembered),
          }),
        );
      });
    const send = async () => {
      if (isOver()) return;
      // The server replaces its map by this one, and another phone may have changed it since the login.
      const remembered = known ?? (await load());
      if (remembered === undefined || isOver()) return;
      const { unsentAccountMetadata: changes } = getState().userReducer;
      // Whom a phone is registered for is no other phone's business.
      const { [UserFlags.FCM_REGISTERED_USER_ID]: _, ...metadata } = {
        ...selectUserAccountMetadata(getState()),
        ...remembered,
        ...changes,
      };
      await new Promise<void>((onFinish) => {
        dispatch(
          apiAction({
            method: 'PUT',
            url: ApiUrls.USER_ACCOUNT_METADATA,
            data: metadata,
            onSuccess: () => dispatch(accountMetadataStored(metadata)),
            onFailure,
            onFinish,
          }),
        );
      });
    };
    queues.set(getState, (queues.get(getState) ?? Promise.resolve()).then(send));
  };

/** Once a login: what the account remembers, under what has been changed since; that is sent then. */
export const fetchUserAccountMetadata =
  (onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const isFetched = () => getState().userReducer.isAccountMetadataFetched;
    if (isFetched()) return;
    dispatch(
      apiAction<AccountMetadata>({
        url: ApiUrls.USER_ACCOUNT_METADATA,
        onSuccess: (metadata) => {
          // Another answer was here first, and changes may have been sent since.
          if (isFetched()) return;
          dispatch(setUserAccountMetadata(metadata));
          if (hasUnsent(getState())) dispatch(sendAccountMetadata(onFailure, metadata));
        },
        onFailure,
      }),
    );
  };

/** The change holds at once and stays, whatever the server answers. */
export const putUserAccountMetadata =
  (
    changes: AccountMetadata,
    onSuccess?: (changes: AccountMetadata) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateUserAccountMetadata(changes));
    onSuccess?.(changes);
    // A map that was never fetched would wipe out what the account remembers.
    const { isAccountMetadataFetched } = getState().userReducer;
    dispatch(
      isAccountMetadataFetched
        ? sendAccountMetadata(onFailure)
        : fetchUserAccountMetadata(onFailure),
    );
  };
