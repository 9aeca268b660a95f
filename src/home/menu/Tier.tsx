import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getUserPlan } from '@/store/user/selectors';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

type Tiers = ReturnType<typeof useTranslations>['general']['tiers_en'];

const colors: Record<keyof Tiers, ColorName> = {
  Blue: 'B08',
  Black: 'B03',
  Gold: 'G02',
  PreGold: 'G02',
  Diamond: 'W02',
  Platinum: 'B04',
  Corporate: 'B04',
};

/** The tier of the customer's plan. */
export function Tier() {
  const styles = useStyles();
  const { general, brand_refresh } = useTranslations();
  const plan = useAppSelector(getUserPlan);
  if (!plan) return <View />;
  const tier = (Object.keys(colors) as (keyof Tiers)[]).find(
    (key) => general.tiers_en[key] === plan,
  );
  const color = tier && colors[tier];
  return (
    <ZUITextView
      variant="HeaderSubtitle"
      color={color ?? 'B03'}
      // The colour of the card itself needs a ground to be read on.
      style={[styles.text, color === 'W02' && styles.ground]}
    >
      {interpolate(brand_refresh.menu_screen.tier_text, {
        tier: tier ? general.tiers[tier] : plan,
      })}
    </ZUITextView>
  );
}

const useStyles = makeStyles((theme) => ({
  text: { fontFamily: 'PTSerif-Italic', fontSize: 12, lineHeight: 20 },
  ground: {
    paddingHorizontal: theme.spacing.s2,
    borderRadius: theme.radius.s,
    overflow: 'hidden',
    backgroundColor: theme.colors.B01,
  },
}));
