import { useTranslations } from '@/localisation/context';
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
  const texts = useTranslations().try_again_popup;
  const hasFailed = useAppSelector((state) => getHasApiFailed(state, actionType));
  const answer = (action: () => void) => () => {
    dispatch(setApiStatus({ type: actionType, status: null }));
    action();
  };
  return (
    <ClassicPopup
      isVisible={hasFailed}
      text={texts.text}
      primaryActionText={texts.try_again_cta}
      onPrimaryAction={answer(onPrimaryAction)}
      secondaryActionText={texts.cancel_cta}
      onSecondaryAction={answer(onSecondaryAction)}
    />
  );
}
