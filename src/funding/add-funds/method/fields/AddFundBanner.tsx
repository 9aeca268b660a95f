/*
 * Shows one message in a row beside an error icon. The message goes through BoldedText, so parts
 * marked `b` come out bold, in the same W01 as the rest.
 */
import { View } from 'react-native';

import { ic_error_round as ErrorIcon } from '@/forms-charts/icons/ic_error_round';
import { addPackage } from '@/ui/testIds';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { BoldedText } from './BoldedText';

const testIds = addPackage({
  container: 'add_fund_banner_container',
  messageText: 'add_fund_banner_message_text',
  boldText: 'add_fund_banner_bold_text',
});

export function AddFundBanner({ type, message }: { type?: string; message: string }) {
  // Only the exact type 'danger' adds the R02 background; any other type, or none, leaves the row
  // without a fill.
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View testID={testIds.container} style={[styles.row, type === 'danger' && styles.danger]}>
      <ErrorIcon color={colors.W01} fill={colors.R02} />
      <BoldedText
        text={message}
        color="W01"
        testID={testIds.messageText}
        boldTestID={testIds.boldText}
        style={styles.text}
      />
    </View>
  );
}

/**
 * The text has flex 1 so that a long message wraps beside the icon.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
  },
  danger: { backgroundColor: colors.R02 },
  text: { flex: 1 },
}));
