import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { SingpassLogo } from './SingpassLogo';

const testIds = addPackage({
  BANNER_CONATINER: 'banner_container',
  INFO_TEXT: 'information_text',
  IMAGE: 'image',
});

/** Says where the details on a page came from. */
export function SignpassBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { general } = useTranslations();
  const styles = useStyles();
  return (
    <View testID={testIds.BANNER_CONATINER} style={[styles.banner, style]}>
      <ZUITextView
        variant="Caption2-Semi"
        color="B03"
        testID={testIds.INFO_TEXT}
        style={styles.text}
      >
        {general.all_information_fetch_text}
      </ZUITextView>
      <SingpassLogo testID={testIds.IMAGE} style={styles.logo} />
    </View>
  );
}
export { SignpassBanner as SingpassBanner };

const useStyles = makeStyles(({ card, spacing }) => ({
  banner: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    marginVertical: spacing.s3,
    paddingHorizontal: spacing.s2,
  },
  text: { flexShrink: 1 },
  logo: { width: 69, height: 12 },
}));
