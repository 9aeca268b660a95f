import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ThemeScope } from '@/ui/theme/ThemeScope';
import { surfaces } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { CardTexture } from './brandPictures';

interface BrandCardProps {
  Header?: ReactNode;
  Content?: ReactNode;
  Footer?: ReactNode;
  /** A drawing that fills the view around it. */
  bgImage: ComponentType;
  style?: StyleProp<ViewStyle>;
  bgImageStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
}

/** A dark card whose content stands at the foot of a picture. */
export function BrandCard({
  Header,
  Content,
  Footer,
  bgImage: Picture,
  style,
  bgImageStyle,
  headerStyle,
  contentStyle,
  footerStyle,
}: BrandCardProps) {
  const styles = useStyles();
  return (
    <ThemeScope isDark>
      <View style={[styles.card, style]}>
        <View style={[styles.picture, bgImageStyle]}>
          <Picture />
          <View style={[styles.header, headerStyle]}>{Header}</View>
          <View>
            <CardTexture />
            <View style={[styles.padded, contentStyle]}>{Content}</View>
          </View>
        </View>
        <View style={[styles.padded, footerStyle]}>{Footer}</View>
      </View>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: surfaces.header.dark },
  picture: { minHeight: 300 },
  header: { flexGrow: 1 },
  padded: { gap: spacing.s2, padding: spacing.s4 },
}));
