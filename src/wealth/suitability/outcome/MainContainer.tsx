/*
 * Draws the result of a suitability check: verdict, portfolio with its fee note, and the list of
 * reasons. It keeps no state of its own, since useOutcome supplies the data, the handlers and the
 * ready-made waysOn element. PortfolioSuitability passes this component to the outcome screen as
 * its design.
 */
import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ConfirmPopupOld } from '@/ui/modals/ConfirmPopupOld';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { type OutcomeProps, useOutcome } from '@/wealth/catalogue/choice/suitability/useOutcome';
import { Verdict } from '@/wealth/catalogue/choice/suitability/Verdict';
import { FeeNote } from '@/wealth/create/confirm/FeeNote';

import { SuitabilityReasons } from './SuitabilityReasons';

/**
 * Stands outside the component so that useOutcome gets the same object on every render.
 */
const PROCEEDING = { successTime: 3_000, alwaysStores: true };

/** The verdict in the older design, with every reason in view. */
export function MainContainer(props: OutcomeProps) {
  const styles = useStyles();
  const { colors, isDark } = useTheme();
  const texts = useTranslations().suitability_screen;
  // reasons holds keys, not texts; each row looks up its own wording and gives the key back to
  // showDetails.
  const { isSuitable, reasons, catalogue, showDetails, question, waysOn } = useOutcome(
    props,
    PROCEEDING,
  );
  // Without a catalogue entry the title and fee are left out, while verdict and reasons still
  // show. waysOn comes after the ScrollView, so it stays put while the reasons scroll. The popup
  // follows question.isVisible, and its two buttons answer through question.confirm and
  // question.dismiss.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Verdict isSuitable={isSuitable} />
        {catalogue.entry && (
          <View style={styles.portfolio}>
            <AppText variant="subtitle2" color={colors.B01}>
              {catalogue.entry.title}
            </AppText>
            <FeeNote type={catalogue.entry.portfolioType} />
          </View>
        )}
        <View role="list">
          {reasons.map((key, index) => (
            <SuitabilityReasons
              key={key}
              data={key}
              index={index}
              lastItem={index === reasons.length - 1}
              isSuitablePortolioScreen={isSuitable}
              handlePress={showDetails}
            />
          ))}
        </View>
      </ScrollView>
      {waysOn}
      <ConfirmPopupOld
        modalVisible={question.isVisible}
        modalTheme={isDark ? 'dark' : 'light'}
        submitText={texts.proceed_cta}
        dismissText={texts.back_cta}
        onSubmit={question.confirm}
        onDismiss={question.dismiss}
      >
        <AppText variant="body1" color={colors.B01}>
          {texts.create_portfolio_high_risk_text}
        </AppText>
      </ConfirmPopupOld>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { padding: spacing.s6 },
  portfolio: { gap: spacing.s1, marginTop: spacing.s6 },
}));
