import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getApiUIIndicators,
  selectIsInlineLoaderVisible,
  selectIsLoaderVisible,
} from '@/store/ui/selectors';
import { showSuccessPopup } from '@/store/ui/slice';

import { AppAlertPopup } from './AppAlertPopup';
import { OverlayLoader } from './OverlayLoader';

/** One loader for whatever is loading, and the message of what has worked. */
export function ApiStatusIndicator() {
  const dispatch = useAppDispatch();
  const { successPopupMessage } = useAppSelector(getApiUIIndicators);
  const hasLoader = useAppSelector(selectIsLoaderVisible);
  const hasInlineLoader = useAppSelector(selectIsInlineLoaderVisible);
  return (
    <>
      {hasLoader && <OverlayLoader type={hasInlineLoader ? 'invisible' : 'brand'} />}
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
