import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { AppText } from '@/ui/text/AppText';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles } from '@/ui/theme/useTheme';

interface ConfirmDepositSuccessViewProps {
  heading: string;
  message: string;
  comment?: string;
  /** "dark" stands on the page's own gradient. */
  theme: 'light' | 'dark';
  testID?: string;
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

function Content({ heading, message, comment, theme, testID }: ConfirmDepositSuccessViewProps) {
  const styles = useStyles();
  return (
    <View testID={testID} role="status" style={[styles.page, theme === 'light' && styles.solid]}>
      <TradeSuccessDrawing width={180} height={180} />
      <AppText variant="headline3" style={styles.text}>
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
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s8,
    paddingTop: '50%',
  },
  solid: { backgroundColor: colors.G01 },
  text: { textAlign: 'center', color: colors.B01 },
  comment: { color: colors.B03 },
}));
