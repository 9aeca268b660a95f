/*
 * Lays out labelled values as rows and leaves what they mean and how they are formatted to its
 * callers.
 */
import { Fragment, type ReactNode } from 'react';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { Row } from './Row';

/**
 * The label is the React key of its row as well, so no two entries of one list may share it.
 */
interface KeyStatistic {
  /** The label. */
  key: string;
  /**
   * Either a text or an element, such as an amount with a badge beside it.
   */
  value: ReactNode;
}

interface KeyStatisticsDataProps {
  data: readonly KeyStatistic[];
  rowTestID?: string;
}

/** Figures one under the other, with a hairline between them. */
export function KeyStatisticsData({ data, rowTestID }: KeyStatisticsDataProps) {
  const styles = useStyles();
  return data.map(({ key, value }, index) => (
    <Fragment key={key}>
      {index > 0 && <ZUIDivider color="B05" style={styles.divider} />}
      <Row field={key} value={value} testID={rowTestID} />
    </Fragment>
  ));
}

const useStyles = makeStyles(({ spacing }) => ({
  divider: { height: 0.5, marginVertical: spacing.s3 },
}));
