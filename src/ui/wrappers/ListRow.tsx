import { memo, type ReactNode } from 'react';
import { Platform } from 'react-native';

/**
 * Every row that is kept listens to the store, and each that is added holds the scrolling up. For each of those, a
 * browser lays out and paints the others again, so it keeps fewer.
 */
export const SMOOTH_LIST = {
  windowSize: Platform.OS === 'web' ? 3 : 5,
  maxToRenderPerBatch: 3,
  scrollEventThrottle: 16,
};

type RowProps<Info> = Info & { render: (info: Info) => ReactNode };

// A list asks for all its rows again whenever another one comes near.
export const ListRow = memo(function ListRow({ render, ...info }: RowProps<object>) {
  return render(info);
}) as <Info extends object>(props: RowProps<Info>) => ReactNode;
