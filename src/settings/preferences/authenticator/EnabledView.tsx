import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill } from '@/forms-charts/icons/phosphor/check-circle';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

const Success = createIcon(fill, phosphor);

export function EnabledView() {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().brand_refresh.app_security_screen;
  const { title, description, support_text } = texts.enabled_view;
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        <ZUIIcon source={Success} size={96} color="GR02" />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.text}>
          {title}
        </ZUITextView>
        <ZUITextView color="B03" style={styles.text}>
          {description}
        </ZUITextView>
        <ZUIButton
          uppercase
          testID={testIds.REGISTER_CTA}
          containerStyle={styles.button}
          onPress={() => goBack()}
        >
          {texts.okay_cta}
        </ZUIButton>
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
        {support_text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing.s6 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s3 },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.s4 },
}));
