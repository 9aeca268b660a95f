/*
 * Draws a button that opens a bottom sheet of questions about interest, each of which folds out
 * its answer. Two pieces of local state steer it: whether the sheet shows, and which question is
 * open. Opening and dismissing are logged with the name of the screen that holds the button;
 * folding a question isn't. The questions come from the translations, and the thresholds are
 * filled into the answers as they are drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { RouteName } from '@/constants/routes';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { Information } from '@/forms-charts/icons/Information';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { FAQ_EVENTS } from '@/services/analytics/interestEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { CollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { THRESHOLD_VALUES } from './interestRules';
import { faqCtaTestIDs as testIDs } from './testIds';

/** The bar's way to the questions about interest. The open answer is still open the next time. */
export function FAQsCta({ screenName }: { screenName: RouteName }) {
  const styles = useStyles();
  const { general, interest_income_faqs: faqs } = useActTranslations();
  const [isVisible, setVisible] = useState(false);
  // The index of the open question, or `undefined` when all are folded. A single number allows one
  // open answer at most: with 1 open, a press on 3 folds 1 and unfolds 3, and a second press on 3
  // folds that too.
  const [expanded, setExpanded] = useState<number>();
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        showRipple={false}
        testID={testIDs.FAQ_BUTTON}
        style={styles.button}
        onPress={() => {
          logAnalytics(FAQ_EVENTS.faqClick(screenName));
          setVisible(true);
        }}
      >
        <ZUIIcon source={Information} size={16} color="primaryPrimary" />
        <TextView variant="Body-Bolder-Sm" color="primaryPrimary">
          {general.faqs}
        </TextView>
      </AnimatedRipple>
      <ZelBottomSheetModal
        isVisible={isVisible}
        title={faqs.modal_title}
        testID={testIDs.MODAL}
        onDismiss={() => {
          // The sheet shows as long as this flag is true, so it has to be cleared here. Left true,
          // the next press on the button would change no state and bring nothing up.
          setVisible(false);
          logAnalytics(FAQ_EVENTS.faqCrossClick(screenName));
        }}
      >
        {faqs.content.map(({ title, content }, index) => {
          // Compared strictly, because 0 is a valid open index: a test for truthiness would never
          // unfold the first question.
          const isExpanded = index === expanded;
          // The last question has no line under it. Of four questions, index 3 passes `false` as
          // the style, which React Native ignores.
          const isLast = index === faqs.content.length - 1;
          // The title is the key, so no two questions in a translation may share one.
          return (
            <View key={title} testID={testIDs.SECTION} style={!isLast && styles.divided}>
              <AnimatedRipple
                role="button"
                aria-label={undefined}
                aria-expanded={isExpanded}
                throttleTime={0}
                style={styles.question}
                onPress={() => setExpanded(isExpanded ? undefined : index)}
              >
                <TextView variant="Body-Bolder-Md" testID={testIDs.TITLE} style={styles.title}>
                  {title}
                </TextView>
                <ZUIIcon
                  source={isExpanded ? CaretUp : CaretDown}
                  size={13}
                  color="materialOnSurface"
                />
              </AnimatedRipple>
              <CollapsibleView expanded={isExpanded} style={styles.answer}>
                <TextView color="materialOnSurfaceVariant" testID={testIDs.CONTENT}>
                  {interpolate(content, THRESHOLD_VALUES)}
                </TextView>
              </CollapsibleView>
            </View>
          );
        })}
      </ZelBottomSheetModal>
    </>
  );
}

/**
 * `flex: 1` lets a long title wrap and keeps the caret at the far edge of the row.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  button: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 44 },
  divided: { borderBottomWidth: 1, borderColor: colors.materialOutlineVariant },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s4,
  },
  title: { flex: 1 },
  answer: { paddingBottom: spacing.s4 },
}));
