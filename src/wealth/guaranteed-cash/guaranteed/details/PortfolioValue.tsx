import { View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ CONTAINER: 'portfolio_value_container' });

export interface PortfolioValueProps {
  title: string;
  value: string;
  titleTestID?: string;
  valueTestID?: string;
  /** At the end of its row, with all the width that is left, or of the next where that is too little. */
  right?: boolean;
  greenVal?: boolean;
  /** Counts with `greenVal` only. */
  greenBg?: boolean;
}

/** One labelled figure. */
export function PortfolioValue({
  title,
  value,
  titleTestID,
  valueTestID,
  right,
  greenVal,
  greenBg,
}: PortfolioValueProps) {
  const styles = useStyles();
  const green = greenBg ? 'systemPositiveOnContainer' : 'GR02';
  return (
    <View style={[styles.cell, right && styles.right]} testID={testIds.CONTAINER}>
      <ZUITextView
        variant="Label4-Wide"
        color="B03"
        upperCase
        style={right && styles.rightText}
        testID={titleTestID}
      >
        {title}
      </ZUITextView>
      <View style={greenVal && greenBg && styles.tinted}>
        <ZUITextView variant="Sub3-Semi" color={greenVal ? green : 'B01'} testID={valueTestID}>
          {value}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  cell: { flexShrink: 1, alignItems: 'flex-start', gap: spacing.s1 },
  right: { flexGrow: 1, flexBasis: growLength(96), alignItems: 'flex-end' },
  rightText: { textAlign: 'right' },
  tinted: { paddingHorizontal: spacing.s2, borderRadius: radius.s, backgroundColor: colors.GR01 },
}));
