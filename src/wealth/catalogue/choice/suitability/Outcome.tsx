import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';

import { SuitabilityReasons } from './SuitabilityReasons';
import { type OutcomeProps, useOutcome } from './useOutcome';
import { Verdict } from './Verdict';

/** The verdict on a portfolio with its reasons, and the ways on. */
export function Outcome(props: OutcomeProps) {
  const styles = useStyles();
  const texts = useTranslations().suitability_screen;
  const { isSuitable, reasons, catalogue, showDetails, question, waysOn } = useOutcome(props);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Verdict isSuitable={isSuitable} />
        <SuitabilityReasons
          reasonsFlags={reasons}
          isSuitablePortolioScreen={isSuitable}
          handlePress={showDetails}
        />
        <ChosenPortfolioCard {...catalogue} isOwnMix={Boolean(props.params.etfList)} />
      </ScrollView>
      {waysOn}
      <ChoicePopup
        isVisible={question.isVisible}
        label={texts.proceed_anyway_cta}
        primaryText={texts.proceed_cta}
        secondaryText={texts.back_cta}
        onPrimaryPress={question.confirm}
        onSecondaryPress={question.dismiss}
        onDismiss={question.dismiss}
      >
        <ZUITextView variant="Sub2-Semi">{texts.create_portfolio_high_risk_text}</ZUITextView>
      </ChoicePopup>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
}));
