/*
 * Shows the contracts in a card whose header folds and unfolds them. One local flag drives the
 * list, the chevron and the state announced to screen readers, and each press on the header logs
 * an event before flipping it. OLDER_TITLE is handed to ContractList for the titles and exported
 * for use elsewhere.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { Contract } from '@/onboarding/declarations/contracts/ContractCard';
import { ContractList } from '@/onboarding/declarations/contracts/ContractList';
import { CONTRACT_EVENTS } from '@/onboarding/declarations/contracts/events';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { Chevron } from './Chevron';

/** The older screens name their documents in a plainer type. */
export const OLDER_TITLE = { variant: 'Body2-Reg' } as const;

/** The documents under a header that unfolds them. */
export function DocumentsBox({ contracts }: { contracts: readonly Contract[] }) {
  const { contract_documents_text } = useTranslations().sign_contract_screen;
  const { colors } = useTheme();
  const styles = useStyles();
  // Kept as collapsed, while the header, the chevron and the list all want the opposite; each
  // negates this one flag, so they can't disagree.
  const [isCollapsed, setCollapsed] = useState(true);
  const toggle = () => {
    // Logs the state before the press: the first press, which unfolds the list, sends true, and
    // the next one sends false.
    logAnalytics(CONTRACT_EVENTS.COLLAPSE_ITEMS(isCollapsed));
    setCollapsed(!isCollapsed);
  };
  return (
    <View style={styles.box}>
      <AnimatedRipple
        role="button"
        aria-label={contract_documents_text}
        aria-expanded={!isCollapsed}
        scaleOnPress={false}
        throttleTime={0}
        style={styles.header}
        onPress={toggle}
      >
        <AppText variant="subtitle3" color={colors.B01}>
          {contract_documents_text}
        </AppText>
        <Chevron activated={!isCollapsed} color={colors.B01} />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={!isCollapsed}>
        <ContractList contracts={contracts} titleProps={OLDER_TITLE} style={styles.list} />
      </ZUICollapsibleView>
    </View>
  );
}

/**
 * The box already draws the card, so the list gives up its own border and rounding and keeps just
 * a line at the top, to part it from the header. The hidden overflow clips the list to the card's
 * shape.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  box: {
    ...card,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.s4,
  },
  list: { borderWidth: 0, borderTopWidth: 1, borderRadius: 0 },
}));
