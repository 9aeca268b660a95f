/*
 * Lists the two things left to do, adding funds and then confirming the lock-in, as numbered lines
 * in a card. The texts come from the translations and nothing here can be pressed.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { Panel } from '@/wealth/create/confirm/Panel';
import { Section } from '@/wealth/create/confirm/Section';

/** What the customer has to do until the rate is theirs. */
export function LockInSteps() {
  const styles = useStyles();
  const texts = useTranslations().confirm_portfolio_screen.lock_in_steps_card;
  // The position gives the number: index 0 is drawn as 1. Reordering the pairs therefore renumbers
  // them. The captions also serve as keys and have to differ.
  const steps = [
    [texts.add_funds_step_caption, texts.add_funds_step_description_text],
    [texts.confirm_lock_in_step_caption, texts.confirm_lock_in_step_description_text],
  ];
  // The section is outside the panel, so its caption stands above the card rather than in it.
  return (
    <Section caption={texts.caption}>
      <Panel>
        {steps.map(([title, description], index) => (
          <View key={title} style={styles.step}>
            <View style={styles.number}>
              <ZUITextView variant="Caption1-Semi">{index + 1}</ZUITextView>
            </View>
            <View style={styles.texts}>
              <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {description}
              </ZUITextView>
            </View>
          </View>
        ))}
      </Panel>
    </Section>
  );
}

/**
 * The badge has minimum sizes instead of fixed ones, so it can grow with enlarged text.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s3 },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    minHeight: 24,
    borderRadius: 12,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1 },
}));
