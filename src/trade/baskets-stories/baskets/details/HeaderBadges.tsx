/*
 * Draws a row of small labels, with height, fill and text colour taken from one of three looks.
 * The labels pass through a set and a filter first, so callers can hand over optional texts
 * without checking them.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { type ColorName, textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/**
 * `satisfies` checks the colour names against the theme but keeps the keys literal, so `look`
 * accepts exactly these names and a new entry here extends the prop by itself.
 */
const looks = {
  basket: { minHeight: 18, fill: 'materialContainerHighest', color: 'B02' },
  collection: { minHeight: 20, fill: 'B06', color: 'B02' },
  collectionOnDark: { minHeight: 20, fill: 'B02', color: 'W01' },
} satisfies Record<string, { minHeight: number; fill: ColorName; color: ColorName }>;

interface HeaderBadgesProps {
  /** Empty ones and repeats are left out. */
  labels: readonly (string | undefined)[];
  look: keyof typeof looks;
}

/** Market and kind of a basket, under its name. */
export function HeaderBadges({ labels, look }: HeaderBadgesProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { minHeight, fill, color } = looks[look];
  // The labels 'A', 'B', 'A' and undefined come out as 'A' and 'B', in order of first appearance.
  // Being distinct, each can serve as its own key.
  return (
    <View style={styles.row}>
      {[...new Set(labels)].filter(Boolean).map((label) => (
        <View
          key={label}
          testID={testIds.BADGE}
          style={[styles.badge, { minHeight, backgroundColor: colors[fill] }]}
        >
          <ZUITextView
            variant="Caption2-Semi"
            color={color}
            maxFontSizeMultiplier={textScaling.tabBarAndBadge}
          >
            {label}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s2, paddingTop: spacing.s1, paddingBottom: spacing.s3 },
  badge: { justifyContent: 'center', paddingHorizontal: spacing.s1, borderRadius: radius.s },
}));
