import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

import type { KitTextProps } from './useTextProps';
import { ZUITextView } from './ZUITextView';

interface BulletListProps extends Pick<KitTextProps, 'variant' | 'color' | 'theme'> {
  /** Texts, or lines that the caller drew: with a link, say. */
  lines: readonly ReactNode[];
  /** In place of the bullets; "none" for neither. */
  marks?: 'bullets' | 'numbers' | 'none';
  /** For pages with colours of their own. */
  markColor?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Of each line. */
  lineTestID?: string;
}

/** Lines with a bullet each. */
export function BulletList({
  lines,
  marks = 'bullets',
  markColor,
  textStyle,
  style,
  lineTestID,
  color = 'B03',
  ...text
}: BulletListProps) {
  const styles = useStyles();
  return (
    <View role="list" style={[styles.list, style]}>
      {lines.map((line, index) => (
        <View key={index} role="listitem" testID={lineTestID} style={styles.line}>
          {marks !== 'none' && (
            <ZUITextView
              {...text}
              aria-hidden={marks === 'bullets'}
              bold={marks === 'bullets'}
              color={color}
              style={[
                marks === 'numbers' && styles.number,
                textStyle,
                markColor !== undefined && { color: markColor },
              ]}
            >
              {marks === 'numbers' ? `${index + 1}.` : '•'}
            </ZUITextView>
          )}
          {typeof line === 'string' ? (
            <ZUITextView {...text} color={color} style={[styles.text, textStyle]}>
              {line}
            </ZUITextView>
          ) : (
            <View style={styles.text}>{line}</View>
          )}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing, growLength }) => ({
  list: { gap: spacing.s2 },
  line: { flexDirection: 'row', gap: spacing.s2 },
  number: { minWidth: growLength(16) },
  text: { flex: 1 },
}));
