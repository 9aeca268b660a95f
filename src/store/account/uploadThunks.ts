import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';

/** Where the file's content goes, and where it is read afterwards. */
export interface UploadAddresses {
  put: string;
  get: string;
}

/** Asks for a place for a file that the customer has chosen. */
export const selectFileAction =
  (
    data: { fileName: string; fileSize: number },
    onSuccess: (addresses: UploadAddresses) => void,
    onFailure?: (failure: Failure) => void,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<UploadAddresses>({
        method: 'POST',
        url: ApiUrls.DOCUMENT_UPLOAD,
        data,
        onSuccess,
        onFailure,
      }),
    );
  };
