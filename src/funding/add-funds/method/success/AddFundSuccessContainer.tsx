/*
 * Draws the page after a deposit: a check mark, a timeline of steps and a button at the bottom.
 * The steps come from the caller or, failing that, from the translations, and their position in
 * the list decides their colours. Each description goes through Interpolate, which can place a
 * link about push messages in it. The page doesn't navigate by itself; the button hands over to
 * the caller and shows a loader while the onboarding loader in the store is on.
 */
import { ScrollView, View } from 'react-native';

import { LOADER_TAG } from '@/constants/names';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { usePushMessages } from '@/shared/account/usePushMessages';
import { useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({
  container: 'add_fund_success_container',
  doneBtn: 'add_fund_success_done_button',
  notificationText: 'add_fund_success_notification_text',
});

/** Done, under way, to come. */
const LOOKS = [
  { fill: 'GR02', ring: 'GR02', line: 'B01' },
  { fill: 'B01', ring: 'B01', line: 'B05' },
  { fill: 'G01', ring: 'B04', line: undefined },
] as const;

interface AddFundSuccessContainerProps {
  /**
   * Called on each press of the button. Where to go next is the caller's decision.
   */
  onDone: () => void;
  /** Three of them, in place of those of a bank transfer. A description may hold the `link` to the notifications. */
  steps?: readonly { title: string; description: string }[];
}

/** What happens to a deposit after it has been confirmed. */
export function AddFundSuccessContainer({ onDone, steps }: AddFundSuccessContainerProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const texts = useTranslations().add_fund_success_screen;
  const { isOff: isPushOff, allow } = usePushMessages();
  // In the onboarding "done" opens the account, which takes a moment.
  const isFinishing = useAppSelector((state) =>
    Boolean(selectInlineLoaders(state)[LOADER_TAG.ONBOARDING_PROCEED]),
  );

  // The caller's list replaces this one as a whole, never step by step. An empty list counts as
  // given and leaves the timeline empty.
  const timeline = steps ?? [
    { title: texts.requested_text, description: texts.requested_description },
    { title: texts.processing_test, description: texts.processing_description },
    { title: texts.completed_text, description: texts.completed_description },
  ];
  // The link can be pressed in either state. With push messages off it calls allow; with them on
  // there is nothing to switch, so a toast answers the press.
  const enablePush = () =>
    isPushOff ? allow() : showToast(texts.notifications_on_text, { type: 'success' });
  // One set of elements serves all steps, so a description passed in by the caller can hold the
  // link as well. The keys are the names that the texts use.
  const components = {
    parent: <ZUITextView variant="Body2-Reg" color="B03" />,
    link: <InlineLink underlined testID={testIds.notificationText} onPress={enablePush} />,
  };

  return (
    <View testID={testIds.container} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZUIIcon source={CheckCircle} size={80} color="GR02" style={styles.icon} />
        <ZUITextView role="heading" variant="Price4-Reg" color="B01" style={styles.heading}>
          {texts.whats_next_text}
        </ZUITextView>
        <View role="list">
          {timeline.map(({ title, description }, index) => {
            // Looks go by position: index 0 is done, 1 under way, 2 to come. From index 3 on the
            // last look is used again, and as it has no line, a fourth step would stand
            // unconnected below the third.
            const { fill, ring, line } = LOOKS[index] ?? LOOKS[2];
            // The title doubles as the React key, so two steps of one timeline must not share a
            // title.
            return (
              <View key={title} role="listitem" style={styles.step}>
                <View style={styles.track}>
                  <View
                    style={[
                      styles.dot,
                      { backgroundColor: colors[fill], borderColor: colors[ring] },
                    ]}
                  />
                  {line && <View style={[styles.line, { backgroundColor: colors[line] }]} />}
                </View>
                <View style={styles.words}>
                  <ZUITextView variant="Sub3-Semi" color="B01">
                    {title}
                  </ZUITextView>
                  <ZUITextView variant="Body2-Reg" color="B03">
                    <Interpolate str={description} components={components} />
                  </ZUITextView>
                </View>
              </View>
            );
          })}
        </View>
      </ScrollView>
      <ActionBar>
        <ZUIButton
          uppercase
          size="large"
          showLoader={isFinishing}
          testID={testIds.doneBtn}
          containerStyle={styles.button}
          onPress={onDone}
        >
          {texts.done_cta}
        </ZUIButton>
      </ActionBar>
    </View>
  );
}

/**
 * The track stretches to the height of its row, and the line fills what the dot leaves. The space
 * between steps is therefore padding inside the words; as a margin between rows it would leave a
 * gap in the line. The dot to come looks hollow because its fill is the page's own background
 * colour.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { flexGrow: 1, justifyContent: 'center', padding: spacing.s6 },
  icon: { alignSelf: 'center' },
  heading: { marginTop: spacing.s10, marginBottom: spacing.s6 },
  step: { flexDirection: 'row', gap: spacing.s4 },
  track: { alignItems: 'center', top: spacing.s1 },
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
  line: { flex: 1, width: 1 },
  words: { flex: 1, gap: spacing.s1, paddingBottom: spacing.s6 },
  button: { flex: 1 },
}));
