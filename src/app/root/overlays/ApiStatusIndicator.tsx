import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getApiUIIndicators,
  selectIsIDLoaderVisible,
  selectIsInlineLoaderVisible,
} from '@/store/ui/selectors';
import { showSuccessPopup } from '@/store/ui/slice';

import { AppAlertPopup } from './AppAlertPopup';
import { OverlayLoader } from './OverlayLoader';

/** One loader for whatever is loading, and the message of what has worked. */
export function ApiStatusIndicator() {
  const dispatch = useAppDispatch();
  const { showLoader, successPopupMessage } = useAppSelector(getApiUIIndicators);
  const hasIdLoader = useAppSelector(selectIsIDLoaderVisible);
  const hasInlineLoader = useAppSelector(selectIsInlineLoaderVisible);
  return (
    <>
      {(showLoader || hasIdLoader || hasInlineLoader) && (
        <OverlayLoader type={hasInlineLoader ? 'invisible' : 'brand'} />
      )}
      {successPopupMessage !== '' && (
        <AppAlertPopup
          duration={4000}
          text={successPopupMessage}
          onPopupHide={() => dispatch(showSuccessPopup(''))}
        />
      )}
    </>
  );
}
