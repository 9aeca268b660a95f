import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { SuccessMessage } from '@/ui/feedback/SuccessMessage';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

export function EnabledView() {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().brand_refresh.app_security_screen;
  const { title, description, support_text } = texts.enabled_view;
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <SuccessMessage title={title} text={description}>
        <ZUIButton
          uppercase
          testID={testIds.REGISTER_CTA}
          containerStyle={styles.button}
          onPress={() => goBack()}
        >
          {texts.okay_cta}
        </ZUIButton>
      </SuccessMessage>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
        {support_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing.s6 },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.s4 },
}));
