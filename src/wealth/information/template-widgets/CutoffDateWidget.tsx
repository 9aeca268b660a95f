import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CutoffDateWidgetTestIds } from './testIds';
import type { WidgetConfig } from './widget.types';

interface CutoffDateWidgetProps extends Pick<WidgetConfig, 'data'> {
  /** In the card of a portfolio that can be chosen, which has margins of its own. */
  isNewCardVariant?: boolean;
}

/** Up to which day the figures beside it are counted. */
export function CutoffDateWidget({ data, isNewCardVariant = false }: CutoffDateWidgetProps) {
  const styles = useStyles();
  if (!data) return null;
  return (
    <View
      testID={CutoffDateWidgetTestIds.CONTAINER}
      style={[styles.row, !isNewCardVariant && styles.margin]}
    >
      <View testID={CutoffDateWidgetTestIds.INDICATOR} style={styles.dot} />
      <ZUITextView
        variant="Label-Regular-Lg"
        color="neutralOnContainer"
        testID={CutoffDateWidgetTestIds.LABEL}
      >
        {data.label}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  margin: { marginHorizontal: spacing.s2 },
  dot: { width: 6, height: 6, borderRadius: 2, backgroundColor: colors.systemPositivePositive },
}));
