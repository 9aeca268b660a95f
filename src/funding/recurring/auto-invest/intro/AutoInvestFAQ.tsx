import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { AUTO_INVEST_INTRO_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ACCORDIAN_WIDGET_TESTID as ids } from '@/shared/help/testIds';
import { ZelAppBar } from '@/ui/bars/ZelAppBar';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const SHOWN_AT_FIRST = 3;
/** The list has opened by then. */
const LOAD_EVENT_DELAY = 100;
/** A product's name: the same in every language. */
const LIST_TITLE = 'Auto-invest';

interface Faq {
  /** Unlike any other in its list */
  question: string;
  answer: string;
}

interface AccordionWidgetProps {
  title: string;
  faqs: readonly Faq[];
  viewAllCta: string;
}

/** The first questions, and the way to all of them. */
export function AccordionWidget({ title, faqs, viewAllCta }: AccordionWidgetProps) {
  const styles = useStyles();
  const [isListVisible, setListVisible] = useState(false);
  const shown = faqs.slice(0, SHOWN_AT_FIRST);
  const close = () => setListVisible(false);
  const toggleList = () => {
    setListVisible(!isListVisible);
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.faqViewAllClick);
    setTimeout(() => logAnalytics(AUTO_INVEST_INTRO_EVENTS.faqScreenLoad), LOAD_EVENT_DELAY);
  };
  return (
    <View style={styles.block}>
      <TextView role="heading" variant="Title-Bolder-Lg">
        {title}
      </TextView>
      <View>
        {shown.map((faq, index) => (
          <ExpandableItem key={faq.question} {...faq} isLast={index === shown.length - 1} />
        ))}
      </View>
      <ZelButton variant="secondary" onPress={toggleList}>
        {viewAllCta}
      </ZelButton>
      <FullScreenModal
        isVisible={isListVisible}
        label={LIST_TITLE}
        showStatusBar={false}
        onHardwareBackPress={close}
      >
        <View style={styles.page}>
          <ZelAppBar mode="light" title={LIST_TITLE} onBackPress={close} />
          <ScrollView contentContainerStyle={styles.list}>
            {faqs.map((faq) => (
              <FaqItem key={faq.question} {...faq} />
            ))}
          </ScrollView>
        </View>
      </FullScreenModal>
    </View>
  );
}

function ExpandableItem({ question, answer, isLast }: Faq & { isLast: boolean }) {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View style={!isLast && styles.divided} testID={ids.CONTAINER}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        scaleOnPress={false}
        throttleTime={0}
        testID={ids.BUTTON}
        style={styles.row}
        onPress={() => setExpanded(!isExpanded)}
      >
        <TextView variant="Body-Bolder-Md" style={styles.question} testID={ids.LABEL}>
          {question}
        </TextView>
        <ZUIIcon source={isExpanded ? CaretUp : CaretDown} size={16} color="primaryPrimary" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded} style={styles.answer} testID={ids.DATA}>
        <TextView color="materialOnSurfaceVariant" testID={ids.MORE_DATA}>
          {answer}
        </TextView>
      </ZUICollapsibleView>
    </View>
  );
}

function FaqItem({ question, answer }: Faq) {
  const styles = useStyles();
  return (
    <View style={styles.item}>
      <TextView variant="Body-Bolder-Lg">{question}</TextView>
      <TextView color="materialOnSurfaceVariant">{answer}</TextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  block: { gap: spacing.s3 },
  divided: { borderBottomWidth: 1, borderColor: colors.materialOutlineVariant },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s4 },
  question: { flex: 1 },
  answer: { paddingBottom: spacing.s4 },
  page: { flex: 1, backgroundColor: colors.materialSurfaceBright },
  list: { gap: spacing.s6, padding: spacing.s4 },
  item: { gap: spacing.s1 },
}));
