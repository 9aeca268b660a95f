import type { ComponentProps } from 'react';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FieldText } from './FieldText';

/** A line under the fields: what they come to, or a hint. */
export function FieldNote(props: ComponentProps<typeof FieldText>) {
  const styles = useStyles();
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" style={styles.note}>
      <FieldText {...props} />
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  note: { marginTop: spacing.s1, textAlign: 'center', ...fonts.figures },
}));
