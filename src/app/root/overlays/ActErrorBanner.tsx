import { useEffect } from 'react';

import { useActTranslations } from '@/localisation/context';
import { joinSentences } from '@/localisation/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectActErrorBannerMessage,
  selectActErrorBannerTitle,
  selectActErrorBannerVisible,
} from '@/store/ui/selectors';
import { hideActErrorBanner } from '@/store/ui/slice';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Shows a failure of the brokerage as a toast. */
export function ActErrorBanner() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(selectActErrorBannerVisible);
  const title = useAppSelector(selectActErrorBannerTitle);
  const message = useAppSelector(selectActErrorBannerMessage);
  const { error_text, error_sub_text } = useActTranslations().general;

  useEffect(() => {
    if (!isVisible) return;
    // Servers have sent records where a text was expected.
    const text = [message, title].find(isText) ?? joinSentences([error_text, error_sub_text]);
    ZUIToast.show(text, { type: 'error', showInfoIcon: true });
    dispatch(hideActErrorBanner());
  }, [isVisible, title, message, error_text, error_sub_text, dispatch]);
  useEffect(() => () => void dispatch(hideActErrorBanner()), [dispatch]);
  return null;
}
