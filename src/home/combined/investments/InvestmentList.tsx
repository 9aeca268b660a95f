import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { StartAnimStyles } from '@/home/combined/startAnimation';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { InvestmentsSkeleton } from './InvestmentsSkeleton';

export interface InvestmentListProps {
  startAnimStyles: StartAnimStyles;
  testID?: string;
}

interface RowsProps extends InvestmentListProps {
  isLoading: boolean;
  rows: readonly { key: string; card: ReactNode }[];
}

/** The card in which a home lists what the customer has. */
export function InvestmentList({ isLoading, rows, startAnimStyles, testID }: RowsProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.page}>
      <View style={styles.card}>
        {isLoading ? (
          <InvestmentsSkeleton />
        ) : (
          rows.map(({ key, card }, index) => (
            <Fragment key={key}>
              {index > 0 && <ZUIDivider style={styles.divider} />}
              <Animated.View style={startAnimStyles[index]}>{card}</Animated.View>
            </Fragment>
          ))
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { paddingHorizontal: spacing.s4, backgroundColor: colors.G01 },
  card: {
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: colors.W02,
  },
  divider: { marginHorizontal: spacing.s4 },
}));
