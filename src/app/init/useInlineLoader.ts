import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';

import { setInlineLoader } from './inlineLoader';

/** Keeps an inline loader on while something is under way, and no longer than the screen lives. */
export function useInlineLoader(tag: string, isOn: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOn) return;
    dispatch(setInlineLoader(tag, true));
    return () => dispatch(setInlineLoader(tag, false));
  }, [dispatch, tag, isOn]);
}
