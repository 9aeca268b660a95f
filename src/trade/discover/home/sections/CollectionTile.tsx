/*
 * Draws a pressable card for one collection: a picture at the back, a gradient over it, then name,
 * return, logos and an optional tag. The caller supplies size, test ids and the press action, and
 * the tile keeps no state. Text over the picture is set in a dark theme scope, so it doesn't
 * follow the app's light theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getStockId } from '@/constants/security';
import { getNumberWithPercentSign, truncateExactDecimals } from '@/localisation/amounts';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { TickerLogoView } from '@/trade/security/components/TickerLogoView';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { colorWithOpacity } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { showSectionStatusTag } from './sectionTag';

const LOGOS = 3;
/**
 * Used for the logos and for the counter beside them, whose minimum width, line height and
 * half-size radius all derive from it, so the counter stays as tall as a logo.
 */
const LOGO_SIZE = 22;

interface CollectionTileProps {
  collection: CollectionSummary;
  /** Gives it its size. */
  style: StyleProp<ViewStyle>;
  testIDs: Record<'CARD' | 'TAG_VIEW' | 'METRICS_VIEW', string>;
  onPress: () => void;
}

/** A collection on its picture: name, tag, return and the first of its securities. */
export function CollectionTile({ collection, style, testIDs, onPress }: CollectionTileProps) {
  // The return is shown without its sign, which is left to the movement component through the raw
  // value: -3.456 is passed on as it is, while its text is cut, not rounded, to 3.45.
  const { name, imageUrl, tag, metric, metricDescription, count } = collection;
  const styles = useStyles();
  const { colors, spacing } = useTheme();
  // The frame's width less a margin on both sides. It caps the size given by the caller, so a tile
  // can't grow wider than the page's content.
  const page = useFrame().width - 2 * spacing.s4;
  // The counter shows what these logos leave out: a count of 8 with three logos gives +5. It is
  // measured against the logos really drawn, so a count of 5 with just two tickers gives +3, and
  // equal numbers give no counter.
  const logos = collection.logoTickers.slice(0, LOGOS);
  return (
    <AnimatedRipple
      role="link"
      aria-label={undefined}
      testID={testIDs.CARD}
      style={[styles.card, style, { maxWidth: page }]}
      onPress={onPress}
    >
      <AppImage source={{ uri: imageUrl }} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[colorWithOpacity(colors.header, 0.75), colorWithOpacity(colors.header, 0)]}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0.6 }}
        style={StyleSheet.absoluteFill}
      />
      <ThemeScope isDark>
        <ZUITextView variant="Sub3-Semi" numberOfLines={3} style={styles.title}>
          {name}
        </ZUITextView>
        <View testID={testIDs.METRICS_VIEW} style={styles.metric}>
          <ZUIMovement
            showIndicator
            value={metric}
            displayValue={getNumberWithPercentSign(truncateExactDecimals(Math.abs(metric), 2))}
            size="small"
            weight="bold"
            variant="plain"
            style={styles.figure}
          />
          <ZUITextView variant="Caption2-Reg">{metricDescription}</ZUITextView>
        </View>
      </ThemeScope>
      <View aria-hidden style={styles.logos}>
        {logos.map((ticker) => (
          <TickerLogoView
            key={getStockId(ticker)}
            ticker={ticker.symbol}
            country={ticker.country}
            size={LOGO_SIZE}
            containerStyle={styles.overlapped}
          />
        ))}
        {count > logos.length && (
          <ZUITextView variant="Caption2-Semi" maxFontSizeMultiplier={1} style={styles.count}>
            {`+${count - logos.length}`}
          </ZUITextView>
        )}
      </View>
      {showSectionStatusTag(collection) && (
        <View testID={testIDs.TAG_VIEW} style={styles.tag}>
          <ZUITextView variant="Caption2-Semi" color="G04">
            {tag}
          </ZUITextView>
        </View>
      )}
    </AnimatedRipple>
  );
}

/**
 * The automatic top margin pushes the return and the logos to the bottom whatever the length of
 * the name. Each logo's negative margin draws the next one over it. The tag is positioned
 * absolutely and takes no room, and the card's hidden overflow clips tag and picture to its
 * rounded corners.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    overflow: 'hidden',
    padding: spacing.s3,
    paddingTop: spacing.s5,
    borderRadius: radius.m,
    backgroundColor: colors.header,
  },
  title: { width: '80%', minWidth: 110 },
  metric: { alignItems: 'flex-start', marginTop: 'auto' },
  figure: { paddingHorizontal: 0 },
  logos: { flexDirection: 'row', marginTop: spacing.s2 },
  overlapped: { marginRight: -spacing.s1 },
  count: {
    overflow: 'hidden',
    minWidth: LOGO_SIZE,
    paddingHorizontal: 2,
    borderRadius: LOGO_SIZE / 2,
    lineHeight: LOGO_SIZE,
    textAlign: 'center',
    backgroundColor: colors.W02,
  },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderBottomLeftRadius: radius.m,
    backgroundColor: colors.G03,
  },
}));
