import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

type Color = ComponentProps<typeof ZUITextView>['color'];

interface RowProps {
  field: string;
  fieldColor?: Color;
  /** A text, or an element that draws itself. */
  value: ReactNode;
  valueColor?: Color;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A label and its value on one line. The label wraps; the value is never cut. */
export function Row({
  field,
  fieldColor = 'B03',
  value,
  valueColor = 'B01',
  style,
  testID,
}: RowProps) {
  const styles = useStyles();
  const split = useSplit();
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <View style={[styles.row, style]} testID={testID}>
      <ZUITextView variant="Body2-Reg" color={fieldColor} style={split.start}>
        {field}
      </ZUITextView>
      {isText ? (
        <ZUITextView variant="Sub3-Semi" color={valueColor} style={styles.value}>
          {value}
        </ZUITextView>
      ) : (
        value
      )}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.s3,
  },
  value: { ...fonts.figures, textAlign: 'right' },
}));
