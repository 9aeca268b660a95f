import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CountrySwitchContainer } from '@/auth/welcome/region/CountrySwitchContainer';
import { LazyDevMenuButtons } from '@/devtools/LazyDevMenuButtons';
import { useTranslations } from '@/localisation/context';
import { Zendesk } from '@/services/supportChat';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { loginTestIds } from './testIds';

interface LoginPageProps {
  title: string;
  description?: string;
  /** Called besides opening the chat. */
  onHelp: () => void;
  onCreateAccount: () => void;
  /** A login is under way: it opens the app of the region in which it began. */
  isBusy: boolean;
  children: ReactNode;
}

/** What both login screens have around their form. */
export function LoginPage({
  title,
  description,
  onHelp,
  onCreateAccount,
  isBusy,
  children,
}: LoginPageProps) {
  const navigation = useNavigation();
  const { key } = useRoute();
  // A logout draws the page while what it takes away still lies below.
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  const { bottom } = useSafeAreaInsets();
  const { login_screen: texts } = useTranslations();
  const styles = useStyles();
  // On iOS the bar has room of its own.
  const room = deviceUtils.isAndroid ? bottom : 0;
  const openChat = () => {
    onHelp();
    Zendesk.startChat();
  };
  return (
    <View style={styles.page}>
      <ZelTopBar
        onBackPress={isFirst ? undefined : navigation.goBack}
        rightComponent={
          <ZUITextButton
            textVariant="Label-Bolder-Lg"
            testID={loginTestIds.NEED_HELP}
            onPress={openChat}
          >
            {texts.need_help_cta}
          </ZUITextButton>
        }
      />
      <KeyboardHandledScrollView contentContainerStyle={[styles.content, { paddingBottom: room }]}>
        <TextView variant="Headline-Regular-Lg" role="heading">
          {title}
        </TextView>
        {description && (
          <TextView color="materialOnSurfaceVariant" style={styles.description}>
            {description}
          </TextView>
        )}
        {children}
        <View style={styles.newUser}>
          <TextView color="materialOnSurfaceVariant">{texts.new_user_text}</TextView>
          <ZUITextButton testID={loginTestIds.CREATE_ACCOUNT} onPress={onCreateAccount}>
            {texts.create_account_cta}
          </ZUITextButton>
        </View>
        <LazyDevMenuButtons />
        <View style={[styles.foot, { pointerEvents: isBusy ? 'none' : 'auto' }]}>
          <CountrySwitchContainer variant="light" />
        </View>
      </KeyboardHandledScrollView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.materialSurface },
  content: { flexGrow: 1, paddingTop: spacing.s5, paddingHorizontal: spacing.s4 },
  description: { marginTop: spacing.s2 },
  newUser: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    marginTop: 'auto',
    paddingTop: spacing.s8,
  },
  foot: { marginTop: spacing.s6, marginHorizontal: -spacing.s4 },
}));
