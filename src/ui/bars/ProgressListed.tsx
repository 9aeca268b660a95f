/*
 * Renders a numbered list of steps and, beneath a step with several routes, its sub-steps. Status
 * drives the look: two tables map it to colour names, which the rows look up in the current theme.
 * Both kinds of row go through one shared button that adds the list and accessibility roles.
 * Presses are reported as positions in the data, and the list keeps no state of its own.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, type PartialTheme, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ PARENT_STEP: 'parent_step_', SUB_STEP: 'sub_step_' });

type StepStatus = 'ACTIVE' | 'INCOMPLETE' | 'COMPLETED' | 'BLOCKED';

/**
 * The title is also the React key and part of the test ID, so it must be unique among its
 * siblings.
 */
interface SubStep {
  title: string;
  status: StepStatus;
}

export interface Step extends SubStep {
  /** Joins it to the step above. */
  connected?: boolean;
  /** Shown only when there are several. */
  routes?: readonly SubStep[];
}

interface ProgressListedProps {
  /**
   * The order counts: a position gives the number in the circle, and a step looks at the one
   * before it to place its line.
   */
  data: readonly Step[];
  /** Both count from 1, and are called whatever the status. */
  onStepPress?: (step: number) => void;
  /**
   * Pressing the third sub-step of the second step gives (2, 3).
   */
  onSubStepPress?: (step: number, subStep: number) => void;
  theme?: PartialTheme;
  style?: StyleProp<ViewStyle>;
}

/**
 * Names rather than values, so that one table serves any theme.
 */
type Colors = Record<'title' | 'number' | 'circle' | 'line', ColorName>;
/**
 * Shared by steps that are incomplete or blocked: they look alike, but a blocked one doesn't show
 * its sub-steps.
 */
const waiting: Colors = { title: 'B03', number: 'B03', circle: 'B05', line: 'B04' };
/**
 * `line` is the piece that leads up from a step, so it takes the colour of the lower step's
 * status, not of the one above. `Record` makes the compiler ask for an entry when a status is
 * added.
 */
const stepColors: Record<StepStatus, Colors> = {
  ACTIVE: { title: 'B01', number: 'W01', circle: 'B01', line: 'GR02' },
  INCOMPLETE: waiting,
  BLOCKED: waiting,
  COMPLETED: { title: 'B01', number: 'W01', circle: 'GR02', line: 'GR02' },
};
const subStepColors: Record<StepStatus, Record<'text' | 'dot', ColorName>> = {
  ACTIVE: { text: 'B07', dot: 'B07' },
  INCOMPLETE: { text: 'B03', dot: 'B03' },
  COMPLETED: { text: 'B01', dot: 'GR02' },
  BLOCKED: { text: 'B03', dot: 'B05' },
};

/**
 * Accepts undefined because the first step has none before it. One route isn't enough: it takes at
 * least two, and a step that isn't blocked.
 */
const hasSubSteps = (step?: Step) =>
  step !== undefined && step.status !== 'BLOCKED' && (step.routes?.length ?? 0) > 1;

/** The steps of a longer task, one under the other. */
export function ProgressListed({
  data,
  onStepPress,
  onSubStepPress,
  theme,
  style,
}: ProgressListedProps) {
  const list = (
    <View role="list" style={style}>
      {data.map((step, index) => (
        <Fragment key={step.title}>
          <StepRow
            step={step}
            number={index + 1}
            isUnderSubSteps={hasSubSteps(data[index - 1])}
            onPress={() => onStepPress?.(index + 1)}
          />
          {hasSubSteps(step) &&
            step.routes?.map((route, place) => (
              <SubStepRow
                key={route.title}
                {...route}
                onPress={() => onSubStepPress?.(index + 1, place + 1)}
              />
            ))}
        </Fragment>
      ))}
    </View>
  );
  // The rows read the theme from context, so a theme given here has to be provided around them.
  return theme ? <ThemeProvider theme={theme}>{list}</ThemeProvider> : list;
}

interface StepButtonProps {
  step: SubStep;
  testID: string;
  itemStyle?: StyleProp<ViewStyle>;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Takes steps and sub-steps alike, as it needs no more than title and status. `itemStyle` goes to
 * the list item outside, while `style` and the other props go to the pressable inside.
 */
function StepButton({ step, itemStyle, ...button }: StepButtonProps) {
  const { completed_text } = useTranslations().kit;
  return (
    <View role="listitem" style={itemStyle}>
      <AnimatedRipple
        role="button"
        // Its colours can't be heard. Any other is called what is written on it.
        aria-label={step.status === 'COMPLETED' ? `${step.title}, ${completed_text}` : undefined}
        aria-current={step.status === 'ACTIVE' ? 'step' : undefined}
        scaleOnPress={false}
        {...button}
      />
    </View>
  );
}

interface StepRowProps {
  step: Step;
  number: number;
  isUnderSubSteps: boolean;
  onPress: () => void;
}

function StepRow({ step, number, isUnderSubSteps, onPress }: StepRowProps) {
  const { colors, spacing } = useTheme();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { title, number: numberColor, circle, line } = stepColors[step.status];
  // Below sub-steps the row gets a small top margin, and its line is 28 high instead of 24 to make
  // up for the wider gap. The digit's font scaling is held at 1 because the circle has a fixed
  // size of 18.
  return (
    <StepButton
      step={step}
      testID={testIds.PARENT_STEP + step.title}
      style={[styles.step, { marginTop: isUnderSubSteps ? spacing.s1 : 0 }]}
      onPress={onPress}
    >
      <View style={styles.number}>
        {/* With large text the rows differ in height, and the lines would end between them. */}
        {step.connected && !isTextLarge && (
          <View
            style={[
              styles.line,
              styles.stepLine,
              { height: isUnderSubSteps ? 28 : 24, backgroundColor: colors[line] },
            ]}
          />
        )}
        <View style={[styles.circle, { backgroundColor: colors[circle] }]}>
          {step.status === 'COMPLETED' ? (
            <ZUIIcon source={CheckHeavy} size={10} color={numberColor} />
          ) : (
            <ZUITextView
              variant="MobileBullet-Italic"
              color={numberColor}
              maxFontSizeMultiplier={1}
              style={styles.digit}
            >
              {number}
            </ZUITextView>
          )}
        </View>
      </View>
      <ZUITextView variant="Label4-Wide" upperCase color={title} style={styles.title}>
        {step.title}
      </ZUITextView>
    </StepButton>
  );
}

/**
 * `onPress` is taken out first, so that what remains can be handed on as the step.
 */
function SubStepRow({ onPress, ...step }: SubStep & { onPress: () => void }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { text, dot } = subStepColors[step.status];
  // An incomplete sub-step is drawn as a ring: its entry comes last in the array and swaps the
  // filled dot for a coloured border around `W01`. As with the steps, the connecting line is left
  // out when text is large.
  return (
    <StepButton
      step={step}
      testID={testIds.SUB_STEP + step.title}
      itemStyle={styles.over}
      style={styles.subStep}
      onPress={onPress}
    >
      <View style={styles.dotArea}>
        {!isTextLarge && <View style={[styles.line, styles.subStepLine]} />}
        <View
          style={[
            styles.dot,
            { backgroundColor: colors[dot] },
            step.status === 'INCOMPLETE' && {
              borderColor: colors[dot],
              backgroundColor: colors.W01,
            },
          ]}
        />
      </View>
      <ZUITextView variant="Caption1-Reg" color={text} style={styles.title}>
        {step.title}
      </ZUITextView>
    </StepButton>
  );
}

/**
 * The fixed numbers belong together. A step's line stands at 9, the middle of its circle of 18; a
 * sub-step's margin of 5 plus its line's 4 gives 9 again, so the lines run on straight. `bottom`
 * equals the height of circle or dot, 18 and 8, so a line begins at its upper edge and goes up.
 * Change one size and the others have to follow.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  step: { minHeight: 30, flexDirection: 'row', alignItems: 'center', marginBottom: spacing.s3 },
  number: { marginRight: spacing.s4 },
  circle: {
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { fontSize: 12, lineHeight: 16 },
  title: { flexShrink: 1 },
  line: { position: 'absolute', width: 1 },
  stepLine: { left: 9, bottom: 18 },
  subStep: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 5,
    marginBottom: spacing.s2,
  },
  // The lines reach into the rows above.
  over: { zIndex: 1 },
  dotArea: { marginRight: spacing.s8 },
  subStepLine: { left: 4, bottom: 8, height: 28, backgroundColor: colors.B04 },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: 'white' },
}));
