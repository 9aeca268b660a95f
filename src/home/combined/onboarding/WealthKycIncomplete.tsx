import { View } from 'react-native';

import { KycBlockedDrawing } from '@/assets/vectors/KycBlockedDrawing';
import type { ProductEnum } from '@/constants/products';
import { useWealthKycData } from '@/home/portfolios/useWealthKycData';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

interface WealthKycIncompleteProps {
  productType: ProductEnum;
  /** In place of what the account's state suggests. */
  onPress?: () => void;
}

/** Says what is missing before a product line can be used. */
export function WealthKycIncomplete({ productType, onPress }: WealthKycIncompleteProps) {
  const styles = useStyles();
  const { height } = useFrame();
  const { showNudge, nudgeData } = useWealthKycData(productType);
  if (!showNudge) return null;
  const { caption, description, ctaText } = nudgeData;
  return (
    <View style={[styles.page, { height }]}>
      <KycBlockedDrawing width={160} height={160} />
      <ZUITextView role="heading" upperCase variant="Label2-Wide" style={styles.caption}>
        {caption}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B02" style={styles.centred}>
        {description}
      </ZUITextView>
      {ctaText !== '' && (
        <ZUIButton
          uppercase
          textVariant="Label2-Wide"
          containerStyle={styles.button}
          onPress={onPress ?? nudgeData.onPress}
        >
          {ctaText}
        </ZUIButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.s6 },
  centred: { textAlign: 'center' },
  caption: { textAlign: 'center', marginTop: spacing.s10, marginBottom: spacing.s2 },
  button: { width: '100%', marginTop: spacing.s6 },
}));
