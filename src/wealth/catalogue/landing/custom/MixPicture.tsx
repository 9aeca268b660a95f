import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as buildings } from '@/forms-charts/icons/phosphor/buildings';
import { regular as coins } from '@/forms-charts/icons/phosphor/coins';
import { regular as chip } from '@/forms-charts/icons/phosphor/cpu';
import { regular as globe } from '@/forms-charts/icons/phosphor/globe-hemisphere-east';
import { regular as leaf } from '@/forms-charts/icons/phosphor/leaf';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { PieChart } from '@/wealth/information/composition/PieChart';

const FUNDS = [globe, chip, leaf, buildings, coins].map((icon) => createIcon(icon, phosphor));
/** Percent for each fund. */
const MIXES = [
  [40, 25, 15, 12, 8],
  [25, 40, 10, 15, 10],
  [20, 15, 35, 10, 20],
];
const LARGEST_SHARE = 45;
const MS_PER_MIX = 1800;

/** A phone on which five funds are mixed. While it plays, somebody moves their shares. */
export function MixPicture({ isPlaying }: { isPlaying: boolean }) {
  const styles = useStyles();
  const { categorical } = useTheme().charts;
  const isMoving = !useReducedMotion() && isPlaying;
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (!isMoving) return undefined;
    const timer = setInterval(() => setStep((last) => last + 1), MS_PER_MIX);
    return () => clearInterval(timer);
  }, [isMoving]);

  const mix = MIXES[isMoving ? step % MIXES.length : 0] ?? [];
  const slices = mix.map((percent, index) => ({ percent, color: categorical[index] ?? '' }));
  return (
    <View aria-hidden style={styles.phone}>
      <View style={styles.speaker} />
      <PieChart size={160} strokeWidth={28} data={slices} animate={false} />
      <View style={styles.funds}>
        {FUNDS.map((Icon, index) => {
          const { percent = 0, color } = slices[index] ?? {};
          return (
            <View key={color} style={styles.fund}>
              <View style={styles.tile}>
                <Icon width={22} color={color} />
              </View>
              <View style={styles.track}>
                <Animated.View
                  style={[
                    styles.share,
                    {
                      width: `${(100 * percent) / LARGEST_SHARE}%`,
                      backgroundColor: color,
                      transitionProperty: 'width',
                      transitionDuration: 400,
                    },
                  ]}
                >
                  <View style={[styles.thumb, { borderColor: color }]} />
                </Animated.View>
              </View>
            </View>
          );
        })}
      </View>
      <View style={styles.homeBar} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  phone: {
    width: 300,
    height: 600,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.s3,
    borderWidth: 8,
    borderRadius: 44,
    borderColor: colors.primaryOnFixedVariant,
    backgroundColor: colors.primaryContainerLow,
  },
  speaker: {
    width: 80,
    height: 20,
    borderRadius: 10,
    backgroundColor: colors.primaryOnFixedVariant,
  },
  funds: { alignSelf: 'stretch', gap: spacing.s2, paddingHorizontal: spacing.s4 },
  fund: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s2,
    paddingRight: spacing.s4,
    borderRadius: 10,
    backgroundColor: colors.W02,
  },
  tile: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  track: { flex: 1, borderRadius: 3, backgroundColor: colors.B06 },
  share: { height: 6, alignItems: 'flex-end', justifyContent: 'center', borderRadius: 3 },
  thumb: {
    width: 18,
    height: 18,
    marginRight: -9,
    borderWidth: 3,
    borderRadius: 9,
    backgroundColor: colors.W02,
  },
  homeBar: { width: 96, height: 4, borderRadius: 2, backgroundColor: colors.primaryOutlineVariant },
}));
