import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OvraLogo } from '@/assets/vectors/OvraLogo';
import { useTranslations } from '@/localisation/context';
import { updateTrackingStatus } from '@/services/device/deviceInfoSlice';
import { useAppDispatch } from '@/store/hooks';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { requestTrackingPermission } from './permissions';
import { useInitialNavigation } from './useInitialNavigation';

function Explanation() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const texts = useTranslations().att_prompt_screen;
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const next = useInitialNavigation(false);
  const [isAsking, setAsking] = useState(false);
  const ask = async () => {
    setAsking(true);
    const status = await requestTrackingPermission();
    if (status) dispatch(updateTrackingStatus(status));
    replace(next);
  };
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.text}>
        <OvraLogo width={160} color={colors.B01} />
        <ZUITextView role="heading" variant="Hline2-Wide">
          {texts.caption}
        </ZUITextView>
        <ZUITextView variant="Body1-Reg">{texts.description_text}</ZUITextView>
      </View>
      <ZUIButton showLoader={isAsking} containerStyle={styles.button} onPress={() => void ask()}>
        {texts.continue_cta}
      </ZUIButton>
    </View>
  );
}

/** Says why the phone is about to ask whether the app may track it. */
export const AttScreen = () => (
  <ThemeProvider theme={darkTheme}>
    <Explanation />
  </ThemeProvider>
);

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, paddingHorizontal: spacing.s5, backgroundColor: colors.header },
  text: { flex: 1, justifyContent: 'center', gap: spacing.s5 },
  button: { marginBottom: spacing.s5 },
}));
