/*
 * Lays out a marker and a text side by side. The marker is a dot unless a number is given, and the
 * test is against undefined, so 0 still reads as a number. A caller's testID replaces that of the
 * text alone; the container and the marker keep theirs.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  BULLET: 'bullet_point_bullet',
  NUMBER_BULLET: 'bullet_point_number_bullet',
  CONTAINER: 'bullet_point_container',
  TEXT: 'bullet_point_text',
});

interface BulletPointProps {
  text: string;
  textColor?: ColorName;
  /** In place of the dot. */
  bulletNumber?: number;
  style?: StyleProp<ViewStyle>;
  /** Of the text. */
  testID?: string;
}

/** One line of a list. */
export function BulletPoint({
  text,
  textColor = 'B01',
  bulletNumber,
  style,
  testID = testIDs.TEXT,
}: BulletPointProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs.CONTAINER} style={[styles.row, style]}>
      {bulletNumber === undefined ? (
        <View testID={testIDs.BULLET} style={styles.dot} />
      ) : (
        <ZUITextView
          variant="Body2-Reg"
          testID={testIDs.NUMBER_BULLET}
        >{` ${bulletNumber}. `}</ZUITextView>
      )}
      <ZUITextView variant="Body2-Reg" color={textColor} testID={testID} style={styles.text}>
        {text}
      </ZUITextView>
    </View>
  );
}

/**
 * The dot's width and its right margin add up to spacing.s4, so the texts of dotted lines start at
 * the same place. The text takes the remaining width and wraps there instead of running out of the
 * row.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row' },
  dot: {
    width: 6,
    height: 6,
    marginTop: spacing.s2,
    marginRight: spacing.s4 - 6,
    borderRadius: 3,
    backgroundColor: colors.N[14],
  },
  text: { flex: 1 },
}));
