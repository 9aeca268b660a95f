import { ScrollView } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { Announced } from '@/ui/feedback/Announced';
import { Receipt, type ReceiptFacts } from '@/ui/surfaces/Receipt';
import { AppText } from '@/ui/text/AppText';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';

interface ConfirmDepositSuccessViewProps extends ReceiptFacts {
  heading: string;
  message: string;
  comment?: string;
  /** "dark" stands on the page's own gradient. */
  theme: 'light' | 'dark';
  testID?: string;
  onDone: () => void;
}

export function ConfirmDepositSuccessView(props: ConfirmDepositSuccessViewProps) {
  return props.theme === 'dark' ? (
    <ThemeScope isDark>
      <Content {...props} />
    </ThemeScope>
  ) : (
    <Content {...props} />
  );
}

function Content({
  heading,
  message,
  comment,
  theme,
  testID,
  ...receipt
}: ConfirmDepositSuccessViewProps) {
  const styles = useStyles();
  return (
    <Announced>
      <ScrollView
        testID={testID}
        style={theme === 'light' && styles.solid}
        contentContainerStyle={styles.page}
      >
        <TradeSuccessDrawing width={180} height={180} />
        <AppText role="heading" variant="headline3" style={styles.text}>
          {heading}
        </AppText>
        <AppText variant="body1" style={styles.text}>
          {message}
        </AppText>
        {comment ? (
          <AppText variant="body2" style={[styles.text, styles.comment]}>
            {comment}
          </AppText>
        ) : null}
        <Receipt {...receipt} />
      </ScrollView>
    </Announced>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s8,
  },
  solid: { backgroundColor: colors.G01 },
  text: { textAlign: 'center', color: colors.B01 },
  comment: { color: colors.B03 },
}));
