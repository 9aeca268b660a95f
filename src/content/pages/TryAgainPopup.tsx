import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHasApiFailed } from '@/store/ui/selectors';
import { setApiStatus } from '@/store/ui/slice';
import { ClassicPopup } from '@/ui/modals/ClassicPopup';

interface TryAgainPopupProps {
  /** Of the request that the page waits for. */
  actionType: string;
  onPrimaryAction: () => void;
  onSecondaryAction: () => void;
}

/** Comes up when the content of a page couldn't be loaded. */
export function TryAgainPopup({
  actionType,
  onPrimaryAction,
  onSecondaryAction,
}: TryAgainPopupProps) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => getHasApiFailed(state, actionType));
  const answer = (action: () => void) => () => {
    dispatch(setApiStatus({ type: actionType, status: null }));
    action();
  };
  return (
    <ClassicPopup
      isVisible={hasFailed}
      text="Oops! We were unable to process your request"
      primaryActionText="Try Again"
      onPrimaryAction={answer(onPrimaryAction)}
      secondaryActionText="Cancel"
      onSecondaryAction={answer(onSecondaryAction)}
    />
  );
}
