import type { ReactNode } from 'react';

import type { Load } from '@/app/request/useLoad';

import { Loader } from './Loader';
import { LoadFailed } from './LoadFailed';

interface WhenLoadedProps {
  load: Pick<Load, 'isLoading' | 'hasFailed' | 'retry'>;
  /** There is something to show, if only from an earlier load. */
  hasData: boolean;
  children: ReactNode;
}

/** Holds a page's body back until it is known, so that an empty one means that there is nothing. */
export function WhenLoaded({ load, hasData, children }: WhenLoadedProps) {
  if (hasData) return children;
  if (load.isLoading) return <Loader theme="at" />;
  return load.hasFailed ? <LoadFailed onRetry={load.retry} /> : children;
}
