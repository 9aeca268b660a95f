/*
 * Shows a full page with a bar in its middle and an optional text below it. `FillingPanel` owns
 * the progress and raises it by a fixed step on a timer, and `ProgressPanel` draws whatever
 * progress it is given. `LinearProgressBar` and `ZUILinearProgressBar` wrap the filling one in two
 * looks. The filling follows time and not real work, and a parent can read through the ref whether
 * the bar is full.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

/** Milliseconds between two steps. */
const STEP = 500;

interface FillingProps {
  /** What each step adds, of 1. */
  increment?: number;
  /** Tells the screen whether the bar is full. */
  ref?: Ref<{ progressComplete: boolean }>;
}

interface PanelProps {
  colors: Record<'panel' | 'track' | 'fill', string>;
  margin: number;
  borderRadius: number;
  testID?: string;
  children: ReactNode;
}

/** A page to wait on: the bar fills by itself while something runs elsewhere. */
function FillingPanel({ increment = 0.1, ref, ...panel }: FillingProps & PanelProps) {
  const [progress, setProgress] = useState(0);
  // In floating point ten steps of 0.1 add up to 0.9999999999999999, which is floored to 0. With
  // the default increment the bar therefore counts as full after the eleventh step, about 5.5
  // seconds, though it already looks full after the tenth.
  const progressComplete = Math.floor(progress) >= 1;
  // The handle is renewed when the flag flips, but this does not render the parent, which has to
  // read the ref when it wants to know.
  useImperativeHandle(ref, () => ({ progressComplete }), [progressComplete]);
  useEffect(() => {
    // Ends the chain of timeouts; the progress then keeps its last value.
    if (progressComplete) return;
    // One timeout for each step: the new progress runs the effect again, which sets the next one,
    // so `progress` is current here.
    const timer = setTimeout(() => setProgress(progress + increment), STEP);
    // Drops the pending step on unmount, and also when `increment` changes, which starts the wait
    // anew.
    return () => clearTimeout(timer);
  }, [progress, progressComplete, increment]);
  return <ProgressPanel {...panel} progress={progress} />;
}

/** A page with a bar in its middle. */
export function ProgressPanel({
  progress,
  colors,
  margin,
  borderRadius,
  testID,
  children,
}: PanelProps & { progress: number }) {
  // The margin is taken off on both sides: a frame of 390 with a margin of 40 leaves a bar of 310.
  const { width } = useFrame();
  const { loading_text } = useTranslations().splash_screen;
  // Progress may run past 1: steps of 0.3 reach about 1.2 at the fourth. Both the announced value
  // and the width are therefore capped at 100.
  return (
    <View
      testID={testID}
      style={{
        height: '100%',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.panel,
      }}
    >
      <View
        accessible
        role="progressbar"
        aria-label={loading_text}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(100 * Math.min(1, progress))}
        style={{
          width: width - 2 * margin,
          height: 4,
          borderRadius,
          overflow: 'hidden',
          backgroundColor: colors.track,
        }}
      >
        <View
          style={{
            width: `${100 * Math.min(1, progress)}%`,
            height: '100%',
            backgroundColor: colors.fill,
          }}
        />
      </View>
      {children}
    </View>
  );
}

/**
 * `panel`, `track` and `fill` go through `getColor`, while `text` is handed to `AppText` as it
 * stands.
 */
const looks = {
  light: { panel: 'N.2', track: 'BT.1', fill: 'BT.5', text: 'BT.6' },
  dark: { panel: '#091E39', track: 'BT.2', fill: 'BT.5', text: 'BT.2' },
};

interface LinearProgressBarProps extends FillingProps {
  screenTheme?: keyof typeof looks;
  progressText?: string;
}

/** In the look of the older screens. */
export function LinearProgressBar({
  screenTheme = 'light',
  progressText,
  ...rest
}: LinearProgressBarProps) {
  const { panel, track, fill, text } = looks[screenTheme];
  // `Boolean` turns an empty text into `false`, since React Native does not accept a bare string
  // inside a `View`.
  return (
    <FillingPanel
      {...rest}
      colors={{ panel: getColor(panel), track: getColor(track), fill: getColor(fill) }}
      margin={spacing.xxxxxl}
      borderRadius={radius.s}
    >
      {Boolean(progressText) && (
        <AppText centered variant="body1" color={text} style={{ marginTop: spacing.xxxxl }}>
          {progressText}
        </AppText>
      )}
    </FillingPanel>
  );
}

interface ZUILinearProgressBarProps extends FillingProps {
  progressText?: string;
  testID?: string;
}

/** In the look of the kit. */
export function ZUILinearProgressBar({ progressText, ...rest }: ZUILinearProgressBarProps) {
  // Renamed because `spacing` is already imported above from another theme module.
  const { colors, spacing: steps } = useTheme();
  return (
    <FillingPanel
      {...rest}
      colors={{ panel: colors.G01, track: colors.B05, fill: colors.B07 }}
      margin={steps.s10}
      borderRadius={2}
    >
      {Boolean(progressText) && (
        <ZUITextView
          variant="Body1-Reg"
          color="B07"
          style={{ marginTop: steps.s6, textAlign: 'center' }}
        >
          {progressText}
        </ZUITextView>
      )}
    </FillingPanel>
  );
}
