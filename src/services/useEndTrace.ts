import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { SentryTransaction } from '@/constants/names';

import { endTransaction } from './tracing';

/** The way to a page is measured until it has something to show, at each visit: tabs stay drawn behind others. */
export const useEndTrace = (name: SentryTransaction, isShown = true) =>
  useFocusEffect(
    useCallback(() => {
      if (isShown) endTransaction(name);
    }, [name, isShown]),
  );
