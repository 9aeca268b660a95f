import { View } from 'react-native';

import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** In place of a bank's page that didn't load. */
export function ErrorView({ onReload }: { onReload: () => void }) {
  const styles = useStyles();
  const texts = useTranslations().bank_website_webview_screen;
  return (
    <View style={styles.page}>
      <Announced>
        <View style={styles.message}>
          <ZUIIcon source={WarningCircle} size={80} color="materialOutline" />
          <TextView style={styles.text}>{texts.error_description_text}</TextView>
        </View>
      </Announced>
      <ZelButton size="large" onPress={onReload}>
        {texts.try_again_cta}
      </ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1, justifyContent: 'center', gap: spacing.s6, padding: spacing.s6 },
  message: { alignItems: 'center', gap: spacing.s4 },
  text: { textAlign: 'center' },
}));
