import { View } from 'react-native';
import { Circle, G, Path } from 'react-native-svg';

import * as btc from '@/forms-charts/icons/phosphor/currency-btc';
import * as eth from '@/forms-charts/icons/phosphor/currency-eth';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useActTranslations } from '@/localisation/context';
import { cryptoEtfCardTestIDs } from '@/trade/security/testIds';
import { DarkSurface } from '@/ui/feedback/DarkSurface';
import { useLargeText } from '@/ui/hooks/useLargeText';
import type { PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Leads to the funds that follow crypto currencies. */
export function CryptoEtfCard({ onPress }: { onPress: PressHandler }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const texts = useActTranslations().crypto_etf_screen.crypto_etf_card;
  return (
    <DarkSurface>
      {(backgroundColor) => (
        <ZUITouchableRipple
          role="button"
          aria-label={undefined}
          testID={cryptoEtfCardTestIDs.CONTAINER}
          style={[styles.card, { backgroundColor }]}
          onPress={onPress}
        >
          <View style={styles.texts}>
            <ZelBadge
              tone="secondary"
              text={texts.new_tag_text}
              testID={cryptoEtfCardTestIDs.NEW_TAG}
            />
            <ZUITextView variant="Label1-Wide" upperCase testID={cryptoEtfCardTestIDs.TITLE}>
              {texts.title_text}
            </ZUITextView>
            <ZUITextView variant="Sub3-Semi" color="B07" testID={cryptoEtfCardTestIDs.CTA}>
              {texts.cta_text}
            </ZUITextView>
          </View>
          {!isTextLarge && <Coins />}
        </ZUITouchableRipple>
      )}
    </DarkSurface>
  );
}

const Coins = () => (
  <SVGExt width={150} height={100} viewBox="0 0 150 100" preserveAspectRatio="xMidYMid slice">
    <Path d="M0 100V78c30-16 52-14 78-4s48 8 72-2v28z" fill="#2352D1" />
    <Circle cx={100} cy={40} r={28} fill="#6C93F0" />
    <G transform="translate(80 20) scale(0.156)">
      <Path d={eth.fill} fill="#112D63" />
    </G>
    <Circle cx={56} cy={56} r={32} fill="#EBCF9C" />
    <G transform="translate(34 34) scale(0.172)">
      <Path d={btc.bold} fill="#6B4F24" />
    </G>
  </SVGExt>
);

const useStyles = makeStyles(({ radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginHorizontal: spacing.s4,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: spacing.s2, padding: spacing.s4 },
}));
