/*
 * Lays out a form page as a column: scrolling fields on top, then a success banner when the caller
 * says so, then the footer. The page holds no state of its own; its caller decides what the fields
 * and the footer do.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

interface FormPageProps {
  /** The customer has come back to the page. */
  isCreated: boolean;
  footer: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The form of a new portfolio, above its button. */
export function FormPage({ isCreated, footer, testID, children }: FormPageProps) {
  const styles = useStyles();
  const texts = useTranslations().confirmPortfolio;
  // The banner and the footer are siblings of the scroll view, so they stay in place below it
  // while the fields scroll.
  return (
    <View testID={testID} style={styles.page}>
      <KeyboardHandledScrollView contentContainerStyle={styles.form}>
        {children}
      </KeyboardHandledScrollView>
      {isCreated && (
        <ZUIBanner showInfoIcon type="success" text={texts.created_text} style={styles.created} />
      )}
      {footer}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  form: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  created: { marginHorizontal: spacing.s4, marginVertical: spacing.s2 },
}));
