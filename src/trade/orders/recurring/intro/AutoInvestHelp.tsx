import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { RowGroup } from '@/trade/orders/recurring/RowGroup';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { RecurringBuySetupModal } from './RecurringBuySetupModal';

interface AutoInvestHelpProps {
  showReadyCta: boolean;
  faqTestID?: string;
  howToTestID?: string;
}

/** The ways to the questions and to the steps, and the small print under them. */
export function AutoInvestHelp({ showReadyCta, faqTestID, howToTestID }: AutoInvestHelpProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().auto_invest_empty_screen;
  const [areStepsShown, showSteps, hideSteps] = useBooleanState();
  return (
    <View style={styles.section}>
      <RowGroup>
        <HelpItem
          title={texts.faq_caption}
          description={texts.faq_description_text}
          testID={faqTestID}
          onPress={() => navigation.navigate(Routes.AUTO_INVEST_FAQ)}
        />
        <HelpItem
          title={texts.how_to_caption}
          description={texts.how_to_description_text}
          testID={howToTestID}
          onPress={showSteps}
        />
      </RowGroup>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.disclaimer}
      </ZUITextView>
      <RecurringBuySetupModal
        isVisible={areStepsShown}
        showReadyCta={showReadyCta}
        onDismiss={hideSteps}
      />
    </View>
  );
}

interface HelpItemProps {
  title: string;
  description: string;
  onPress: () => void;
  testID?: string;
}

function HelpItem({ title, description, onPress, testID }: HelpItemProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={testID}
      style={styles.item}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
      <ZUIIcon source={ArrowRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  texts: { flex: 1 },
}));
