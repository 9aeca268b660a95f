import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { OverviewCardWrapper } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PromotionCardProps {
  /** Address of the portfolio's picture. */
  icon?: string;
  caption: string;
  description?: ReactNode;
  points?: readonly string[];
  ctaText: string;
  onPress: () => void;
  children?: ReactNode;
}

/** A card for something that the customer hasn't got yet. */
export function PromotionCard({
  icon,
  caption,
  description,
  points = [],
  ctaText,
  onPress,
  children,
}: PromotionCardProps) {
  const styles = useStyles();
  return (
    <OverviewCardWrapper touchable onPress={onPress}>
      <View style={styles.content}>
        {icon && <AppImage source={{ uri: icon }} style={styles.icon} />}
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.text}>
          {caption}
        </ZUITextView>
        {description && (
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.text}>
            {description}
          </ZUITextView>
        )}
        {points.map((point) => (
          <ZUITextView key={point} variant="Body2-Reg" style={styles.text}>
            {point}
          </ZUITextView>
        ))}
      </View>
      <ZUIButton uppercase containerStyle={styles.button} onPress={onPress}>
        {ctaText}
      </ZUIButton>
      {children}
      <View style={styles.foot} />
    </OverviewCardWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
  },
  icon: { width: 72, height: 72, borderRadius: spacing.s3 },
  text: { textAlign: 'center' },
  button: { width: '100%' },
  foot: { height: 64 },
}));
