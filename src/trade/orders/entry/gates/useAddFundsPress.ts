import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';

export interface AddFundsSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  testID?: string;
}

/** The button of a sheet that asks for funds. */
export function useAddFundsPress(onDismiss: () => void) {
  const addFunds = useAddFundsNavigation('stockdetail_button_clicks');
  return () => {
    onDismiss();
    addFunds();
  };
}
