import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { InlineLink } from '@/ui/text/InlineLink';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What an accredited investor gives up. */
export function Disclaimer() {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.accredited_screen.document_category_screen;
  const [isExplaining, explain, close] = useBooleanState();
  return (
    <View style={styles.foot}>
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant" style={styles.text}>
        <Interpolate
          str={texts.disclaimer}
          components={{ link: <InlineLink underlined onPress={explain} /> }}
        />
      </TextView>
      <ZelBottomSheetModal
        isVisible={isExplaining}
        title={texts.protection_title}
        onDismiss={close}
      >
        <TextView variant="Body-Regular-Md" color="materialOnSurface">
          {texts.protection_text}
        </TextView>
      </ZelBottomSheetModal>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  foot: { alignItems: 'center', marginTop: 'auto', paddingTop: spacing.s4 },
  text: { maxWidth: 227, textAlign: 'center' },
}));
