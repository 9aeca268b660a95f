import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { deviceUtils, useFrame } from '@/ui/theme/device';

const introItemWidth = deviceUtils.width;

interface IntroButton {
  label: string;
  onPress: () => void;
}

export interface IntroPage {
  key: string;
  picture: IconSource;
  title?: string;
  primary?: IntroButton;
  secondary?: IntroButton;
}

/** A page of the Hong Kong exchange's introduction. */
export function IntroCarouselItem({ item }: { item: IntroPage }) {
  const { picture, title, primary, secondary } = item;
  const { height } = useFrame();
  const isTextLarge = useLargeText();
  return (
    <View style={styles.page}>
      {/* On a low screen the picture gives way to the words. */}
      <View style={styles.picture}>
        <ZUIIcon
          source={picture}
          width={introItemWidth}
          height={(isTextLarge ? 0.35 : 0.6) * height}
        />
      </View>
      {title !== undefined && (
        <AppText centered role="heading" variant="headline3" color="#183E8C" style={styles.title}>
          {title}
        </AppText>
      )}
      {primary && (
        <AppButton centered throttle width="90%" style={styles.primary} onPress={primary.onPress}>
          {primary.label}
        </AppButton>
      )}
      {secondary && (
        <TextButton
          fullWidth
          type="at-secondary"
          textVariant="button1"
          style={styles.secondary}
          onPress={secondary.onPress}
        >
          {secondary.label}
        </TextButton>
      )}
    </View>
  );
}

const styles = {
  page: { flex: 1, paddingTop: 16 },
  picture: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  title: { marginTop: 32, marginHorizontal: 40 },
  primary: { backgroundColor: '#346CDD' },
  secondary: { marginTop: 28 },
} as const;
