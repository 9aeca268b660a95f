/*
 * Draws a small label whose text and background depend on the asset class. For a class other than
 * crypto or equity, or for none, it draws nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CRYPTO, EQUITY } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';

/**
 * `text` is a key of the `general` translations and `background` a colour name for `getColor`; `as
 * const` keeps both as literal types.
 */
const looks = {
  [CRYPTO]: { text: 'crypto_text', background: 'AT.1' },
  [EQUITY]: { text: 'equity_text', background: 'BT.1' },
} as const;

interface AssetClassLabelProps {
  assetClass?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells a coin from a share of the same name. */
export function AssetClassLabel({ assetClass, style }: AssetClassLabelProps) {
  const { general } = useActTranslations();
  // This also narrows `assetClass` to the two keys of `looks`, which the lookup below needs to
  // type-check.
  if (assetClass !== CRYPTO && assetClass !== EQUITY) return null;
  const { text, background } = looks[assetClass];
  return (
    <View style={[styles.box, { backgroundColor: getColor(background) }, style]}>
      <AppText variant="caption2" color="N.14">
        {general[text]}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', paddingHorizontal: spacing.xxxs, borderRadius: radius.s },
});
