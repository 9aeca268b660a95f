import { View } from 'react-native';

import type { ProductEnum } from '@/constants/products';
import { InvestmentTypeEnum } from '@/home/store/investmentTypes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { productLineIcons } from '@/shared/portfolios/productLineIcons';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export interface ProductIntro {
  icon: InvestmentTypeEnum;
  title: string;
  desc_points: readonly string[];
  product: ProductEnum;
}

interface ProductIntroCardProps {
  config: ProductIntro;
  /** Its place among the cards. */
  index: number;
  /** Percent a year on cash; nothing while it isn't known. */
  cashReturns?: number;
  onPress: () => void;
}

/** A product line in a few words. */
export function ProductIntroCard({ config, index, cashReturns, onPress }: ProductIntroCardProps) {
  const styles = useStyles();
  const { icon, title, desc_points } = config;
  const { container, accent } = useTheme().products[icon];
  const texts = useTranslations().brand_refresh.homepage_screen;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      style={[styles.card, index > 0 && styles.next]}
      onPress={onPress}
    >
      <View style={[styles.tile, { backgroundColor: container }]}>
        <ZUIIcon source={productLineIcons[icon]} size={24} color={accent} />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub2-Semi">{title}</ZUITextView>
        {icon === InvestmentTypeEnum.CASH_MANAGEMENT && cashReturns !== undefined && (
          <ZUITextView variant="Caption1-Semi" style={{ color: accent }}>
            {interpolate(texts.cash_return_text, { returnValue: cashReturns })}
          </ZUITextView>
        )}
        <BulletList variant="Body2-Reg" lines={desc_points} style={styles.points} />
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ card, radius, spacing }) => ({
  card: {
    ...card,
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  next: { marginTop: spacing.s3 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
  },
  texts: { flex: 1, gap: spacing.s1 },
  points: { gap: spacing.s1 },
}));
