import { LinearGradient } from 'expo-linear-gradient';
import { KeyboardAvoidingView, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Header } from '@/ui/bars/Header';
import { legacyColors } from '@/ui/theme/legacyColors';
import { darkTheme, ThemeProvider } from '@/ui/theme/useTheme';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { EditAccountDetailsContainer } from './EditAccountDetailsContainer';

const gradient = [legacyColors.BG_PRIMARY, legacyColors.BG_GRADIENT_END] as const;

export function EditAccountDetails() {
  const texts = useTranslations().edit_account_details_screen;
  return (
    <KeyboardAvoidingView enabled={Platform.OS === 'ios'} behavior="padding" style={{ flex: 1 }}>
      <ThemeProvider theme={darkTheme}>
        <LinearGradient colors={gradient} style={{ flex: 1 }}>
          <SafeAreaViewFixed edges={['bottom', 'left', 'right']} style={{ flex: 1 }}>
            <Header theme="dark" backgroundColor="transparent" title={texts.screen_caption} />
            <EditAccountDetailsContainer />
          </SafeAreaViewFixed>
        </LinearGradient>
      </ThemeProvider>
    </KeyboardAvoidingView>
  );
}
