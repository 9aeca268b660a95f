/*
 * Draws label and value pairs as one column of text rows and hands style and testID to the
 * wrapping view. The key joins index and label, so two rows with the same label stay distinct.
 */
import { View, type ViewProps } from 'react-native';

import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';
import type { ShownRow } from '@/wealth/information/popup/cards/shared/ShownRow';

import { PopupTextRow } from './PopupTextRow';

interface PopupTextRowsProps extends Pick<ViewProps, 'style' | 'testID'> {
  rows: readonly ShownRow[];
  theme?: PopupTheme;
}

export function PopupTextRows({ rows, theme, ...rest }: PopupTextRowsProps) {
  return (
    <View {...rest}>
      {rows.map(({ label, value }, index) => (
        <PopupTextRow
          key={`${index}:${label}`}
          isThemeDark={theme === 'dark'}
          title={label}
          value={value}
        />
      ))}
    </View>
  );
}
