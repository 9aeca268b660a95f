import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { ContactNote } from '@/settings/support/ContactNote';
import { SuccessMessage } from '@/ui/feedback/SuccessMessage';
import { ZUIButton } from '@/ui/press/ZUIButton';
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
      <ContactNote text={support_text} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing.s6 },
  button: { marginTop: spacing.s4 },
}));
