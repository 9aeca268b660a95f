import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface SettingRowProps {
  label: string;
  labelTestID?: string;
  children: ReactNode;
}

/** A choice of the order form in one line. */
export function SettingRow({ label, labelTestID, children }: SettingRowProps) {
  const styles = useStyles();
  return (
    <View role="group" aria-label={label} style={styles.row}>
      <ZUITextView upperCase variant="Label4-Wide" color="B03" testID={labelTestID}>
        {label}
      </ZUITextView>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.s2,
    minHeight: 44,
  },
}));
