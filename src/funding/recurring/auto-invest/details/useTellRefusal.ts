import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { Failure } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { isStatus } from '@/constants/apiStatus';
import { getRecurringTransferDetails } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';

/** Above the list's button */
export const LIST_TOAST_OFFSET = 70;

/**
 * Says why an auto-investment wasn't changed. It may have been deleted on another phone, which only the list tells: then
 * its pages are left.
 */
export function useTellRefusal(id: string | undefined, openList: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { missing_text } = useTranslations().brand_refresh.auto_invest_screen.details_section;
  const showError = (text: string, bottomOffset?: number) =>
    showToast(text, { type: 'error', showInfoIcon: true, bottomOffset });
  return (text: string, failure?: Failure) => {
    if (isStatus(failure?.response?.status, 'UNAUTHORIZED')) return showError(text);
    const tell = () => {
      if (dispatch((_, getState) => getRecurringTransferDetails(getState(), id)))
        return showError(text);
      if (navigation.isFocused()) openList();
      showError(missing_text, LIST_TOAST_OFFSET);
    };
    dispatch(catchUp(getStandingInstructionDetails(), tell));
  };
}
