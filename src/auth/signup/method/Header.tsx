import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { TextButton } from '@/ui/press/TextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  TITLE: 'title',
  SUB_TITLE: 'sub_title',
  LOGIN_CTA: 'login_cta',
});

interface HeaderProps {
  style?: StyleProp<ViewStyle>;
  loginButtonColor?: string;
  loginUnderline?: boolean;
  navigateToLogin: () => void;
  showTitle?: boolean;
  testId?: string;
}

/** What the page is for, beside the way for those who have an account. */
export function Header({
  style,
  loginButtonColor,
  loginUnderline = false,
  navigateToLogin,
  showTitle = true,
  testId,
}: HeaderProps) {
  const { drawer_and_flow_screen: texts, general } = useTranslations();
  const styles = useStyles();
  return (
    <View testID={testId} style={[styles.row, style]}>
      <View style={styles.titles}>
        {showTitle && (
          <>
            <ZUITextView role="heading" variant="Price4-Reg" testID={testIds.TITLE}>
              {texts.create_account_caption}
            </ZUITextView>
            <ZUITextView variant="Label4-Wide" color="B03" upperCase testID={testIds.SUB_TITLE}>
              {texts.sign_up_or_login_text}
            </ZUITextView>
          </>
        )}
      </View>
      <TextButton
        type="primary"
        color={loginButtonColor}
        underlined={loginUnderline}
        testID={testIds.LOGIN_CTA}
        style={styles.login}
        onPress={navigateToLogin}
      >
        {general.login_cta}
      </TextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    minHeight: 83,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s4,
  },
  titles: { flex: 1 },
  login: { alignSelf: 'center' },
}));
