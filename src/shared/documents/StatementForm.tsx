/*
 * Lays out a page of statements: the fields that come as children, a download button and a note
 * about the password, or an empty view when there is nothing to choose from. It keeps no state and
 * takes its texts ready made, so wording and behaviour stay with the caller. `PasswordNote` and
 * `NoStatements` can also be used without the form.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { StatementsIllustration } from './StatementsIllustration';

const testIDs = addPackage({ CONTAINER: 'container', EMPTY_VIEW: 'empty_view' });

interface StatementFormProps {
  downloadText: string;
  passwordHeading: string;
  passwordText: string;
  onDownload: () => unknown;
  /** The fields that choose the statement. */
  children: ReactNode;
}

/**
 * The button calls `onDownload` through a function of its own, so the press event isn't passed on
 * as an argument. What `onDownload` returns, such as a promise, goes back to the button.
 */
export function StatementForm({
  downloadText,
  passwordHeading,
  passwordText,
  onDownload,
  children,
}: StatementFormProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs.CONTAINER} style={styles.form}>
      {children}
      <ZUIButton uppercase size="large" containerStyle={styles.button} onPress={() => onDownload()}>
        {downloadText}
      </ZUIButton>
      <PasswordNote heading={passwordHeading} text={passwordText} />
    </View>
  );
}

/** Says how a protected document is opened. */
export function PasswordNote({ heading, text }: { heading: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.note}>
      <ZUITextView upperCase role="heading" variant="Label2-Wide">
        {heading}
      </ZUITextView>
      <ZUITextView variant="Caption1-Semi" color="B03">
        <Interpolate str={text} components={{}} />
      </ZUITextView>
    </View>
  );
}

/**
 * The icon size of 122 equals the width that `StatementsIllustration` has by default.
 */
export const NoStatements = (texts: { title: string; description: string }) => (
  <SecondaryEmptyView
    {...texts}
    icon={StatementsIllustration}
    iconSize={122}
    testID={testIDs.EMPTY_VIEW}
  />
);

const useStyles = makeStyles(({ colors, spacing }) => ({
  form: { gap: spacing.s4, padding: spacing.s4 },
  button: { marginVertical: spacing.s2 },
  note: {
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: spacing.s2,
    backgroundColor: colors.B06,
  },
}));
