import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { FeatureToggle } from '@/services/features/FeatureToggle';
import { AppImage } from '@/ui/images/AppImage';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';

import { LANDING_DARK, LANDING_SAND } from './landingColors';
import { RegulatorBox } from './RegulatorBox';

interface HeroProps {
  /** A drawing gets the picture's width and height, and is to cover them. */
  backgroundImage: IconSource;
  /** A width and a height in it size the picture. */
  imageStyle?: StyleProp<ViewStyle>;
  showGradient?: boolean;
  headerTitle?: string;
  showPortfolioType?: boolean;
  portfolioName?: string;
  title: string;
  description?: string;
  descriptionTextVariant?: ComponentProps<typeof AppText>['variant'];
  descriptionTextColor?: string;
  children?: ReactNode;
  portfolioType: PortfolioType;
  showSGXLogo?: boolean;
  showFooterImage?: boolean;
  footerImage?: IconSource;
  footerCustomStyles?: StyleProp<ViewStyle>;
  customStyles?: StyleProp<ViewStyle>;
  bottomContainerCustom?: StyleProp<ViewStyle>;
}

/** What the bar, the texts and the buttons that float over the page need of the screen. */
const BESIDE_PICTURE = 420;
const FADE = ['#00000000', '#00000919', LANDING_DARK] as const;

/** The dark opening of a landing page. */
export function Hero({
  backgroundImage,
  imageStyle,
  showGradient = true,
  headerTitle,
  showPortfolioType = false,
  portfolioName,
  title,
  description,
  descriptionTextVariant = 'body1',
  descriptionTextColor = 'BT.1',
  children,
  portfolioType,
  showSGXLogo = false,
  showFooterImage = false,
  footerImage,
  footerCustomStyles,
  customStyles,
  bottomContainerCustom,
}: HeroProps) {
  const frame = useFrame();
  const height = Math.max(120, Math.min(300, frame.height - BESIDE_PICTURE));
  // On a narrow phone a long word still fits into a line.
  const titleSize = 42 * Math.min(1, frame.width / 390);
  return (
    <View style={[styles.hero, customStyles]}>
      <View>
        <Picture source={backgroundImage} style={[styles.picture, { height }, imageStyle]} />
        {showGradient && <LinearGradient colors={FADE} style={styles.fade} />}
      </View>
      <View style={[styles.texts, bottomContainerCustom]}>
        {Boolean(headerTitle) && (
          <AppText variant="caption1" color="BT.2" centered style={styles.caps}>
            {headerTitle}
          </AppText>
        )}
        {showPortfolioType && (
          <AppText variant="caption1" color="BT.2" centered style={[styles.caps, styles.name]}>
            {portfolioName}
          </AppText>
        )}
        <AppText
          role="heading"
          font="secondary"
          color={LANDING_SAND}
          centered
          maxFontSizeMultiplier={1}
          style={[
            styles.title,
            { fontSize: titleSize, lineHeight: titleSize * 1.325 },
            showPortfolioType && styles.titleUnderName,
          ]}
        >
          {title}
        </AppText>
        {Boolean(description) && (
          <AppText
            variant={descriptionTextVariant}
            color={descriptionTextColor}
            centered
            style={styles.description}
          >
            {description}
          </AppText>
        )}
      </View>
      {children}
      <FeatureToggle
        feature={`${portfolioType}.showMonetaryAuthority`}
        render={() => <RegulatorBox showSGXLogo={showSGXLogo} />}
      />
      {showFooterImage && footerImage !== undefined && (
        <Picture source={footerImage} style={[styles.footer, footerCustomStyles]} />
      )}
    </View>
  );
}

function Picture({ source, style }: { source: IconSource; style: StyleProp<ViewStyle> }) {
  const frame = useFrame();
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style}>
      {typeof source === 'function' ? (
        <ZUIIcon
          source={source}
          width={typeof width === 'number' ? width : frame.width}
          height={Number(height)}
        />
      ) : (
        <AppImage source={source} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { paddingBottom: 64, backgroundColor: LANDING_DARK },
  picture: { width: '100%', alignSelf: 'center' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 150 },
  texts: { marginTop: spacing.xxxxl, paddingHorizontal: spacing.l },
  caps: { textTransform: 'uppercase' },
  name: { marginTop: spacing.l },
  title: { marginTop: spacing.m },
  titleUnderName: { marginTop: spacing.xxs },
  description: { marginTop: spacing.xxl },
  footer: {
    width: 200,
    height: 152,
    alignSelf: 'flex-end',
    marginTop: spacing.xxxxl,
    marginBottom: -60,
  },
});
