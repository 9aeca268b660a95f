/*
 * Leads through the steps of qrGuideConfig, one page at a time. The index in state is the only
 * thing that changes: taps, arrow keys and the button all go through `move`, and the picture,
 * texts and progress bar follow from the index. The cross leaves at any step, the button only on
 * the last.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { Announced } from '@/ui/feedback/Announced';
import { useArrowKeys } from '@/ui/hooks/useArrowKeys';
import { PageCross } from '@/ui/press/PageCross';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { qrGuideConfig } from './qrGuideConfig';
import { getTapMove } from './tapMove';

const testIds = addPackage({ container: 'container', backBtn: 'back_button' });

const STEPS = qrGuideConfig.length;

/** Paying with the PayNow code, a page a step. */
export function QrGuideContainer() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useTranslations().qr_guide_screen;
  const frame = useFrame();
  const window = useWindowDimensions();
  const area = useRef<View>(null);
  const [index, setIndex] = useState(0);

  // The index is held between 0 and STEPS - 1, so going back on the first page or on from the last
  // changes nothing. The update works from the current state, so two quick moves count as two.
  const move = (by: number) => setIndex((now) => Math.min(Math.max(now + by, 0), STEPS - 1));
  useArrowKeys(area, move);
  // In a wide window the page stands in the middle.
  const onTap = ({ nativeEvent }: GestureResponderEvent) =>
    move(getTapMove(nativeEvent.pageX - (window.width - frame.width) / 2, frame.width));

  // The fallback is for an index outside the list, which `move` rules out.
  const { step, guideTextKey, image: Picture, small } = qrGuideConfig[index] ?? qrGuideConfig[0];
  // Holds only as long as the steps are numbered from 1 without gaps.
  const isLast = step === STEPS;
  const components = {
    parent: <ZUITextView variant="Body1-Reg" color="B01" />,
    b: <ZUITextView variant="Sub2-Semi" color="B01" />,
  };

  // The key on the animated page makes each step a new view, so the fade plays at every turn. The
  // tap area is kept out of focus and accessibility, as the button and the arrow keys do the same
  // work.
  return (
    <View ref={area} testID={testIds.container} style={styles.container}>
      <View style={styles.top}>
        {qrGuideConfig.map((one) => (
          <Indicator key={one.step} active={one.step <= step} />
        ))}
        <PageCross iconColor="B07" testID={testIds.backBtn} onPress={() => navigation.goBack()} />
      </View>
      <Announced onlyChanges>
        <Pressable accessible={false} tabIndex={-1} style={styles.pages} onPress={onTap}>
          <Animated.View key={step} entering={FadeIn} style={styles.page}>
            <ZUITextView role="heading" variant="Label2-Wide" color="B03">
              {interpolate(texts.step_text, { step: ` ${step} / ${STEPS}` })}
            </ZUITextView>
            <ZUITextView variant="Body1-Reg" color="B01">
              <Interpolate str={texts[guideTextKey]} components={components} />
            </ZUITextView>
            <View style={styles.picture}>
              <Picture width={small ? frame.width - 60 : frame.width} />
            </View>
          </Animated.View>
        </Pressable>
      </Announced>
      <ZUIButton
        uppercase
        size="large"
        throttleTime={0}
        containerStyle={styles.button}
        onPress={() => (isLast ? navigation.goBack() : move(1))}
      >
        {isLast ? texts.fund_qr_cta : texts.next_cta}
      </ZUIButton>
    </View>
  );
}

/**
 * Steps up to the current one are lit: on step 2 of 4, the first two segments.
 */
function Indicator({ active }: { active: boolean }) {
  const styles = useStyles();
  return <View style={[styles.segment, active && styles.reached]} />;
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  container: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s4 },
  segment: { flex: 1, height: 4, borderRadius: 2, backgroundColor: colors.B05 },
  reached: { backgroundColor: colors.B07 },
  pages: { flex: 1, overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  page: { flex: 1, gap: spacing.s3, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { margin: spacing.s4 },
}));
