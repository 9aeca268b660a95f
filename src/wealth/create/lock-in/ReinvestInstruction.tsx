/*
 * Shows a switch between reinvesting and paying out at maturity, with a sentence that explains the
 * current choice. The selection is held here as well as by the caller: a tap changes the local
 * copy at once and reports it through onReinvestChange, and a new value from the caller replaces
 * the local copy. After maturity the switch is disabled and the sentences change to the wording
 * for matured portfolios.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { Portfolio } from '@/store/portfolio/records';
import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { Panel } from '@/wealth/create/confirm/Panel';

const ReinvestInstructionTestIds = addPackage({
  CONTAINER: 'reinvest_instruction_container',
  TITLE_TEXT: 'reinvest_instruction_title_text',
  SWITCH: 'reinvest_instruction_switch',
  DESCRIPTION_TEXT: 'reinvest_instruction_description_text',
});

const { REINVEST, PAYOUT_TO_WALLET } = MaturityOptionsEnum;

interface ReinvestInstructionProps {
  portfolio: Pick<Portfolio, 'guaranteedPortfolioDetails'>;
  /**
   * Left out, it counts as REINVEST, so the switch stands on.
   */
  reinvestOption?: string;
  onReinvestChange: (option: MaturityOptionsEnum) => void;
}

/** Whether the money goes into a new term at maturity. */
export function ReinvestInstruction({
  portfolio: { guaranteedPortfolioDetails: details },
  reinvestOption = REINVEST,
  onReinvestChange,
}: ReinvestInstructionProps) {
  const { lockin_confirmation_screen, portfolio } = useTranslations();
  const title = lockin_confirmation_screen.reinvest_caption;
  const texts = portfolio.maturity_instruction_section;
  // The switch moves at once, also for a caller that stores the option only when the server has it.
  const [held, setHeld] = useState({ given: reinvestOption, selection: reinvestOption });
  // Runs during render, so an outdated selection is never shown. Say REINVEST was given and the
  // customer switches off: held is then REINVEST given, PAYOUT_TO_WALLET selected, and this line
  // leaves it alone. When the caller passes PAYOUT_TO_WALLET, both become that. The comparison
  // also ends the repeated render, since given then equals the prop.
  if (held.given !== reinvestOption) setHeld({ given: reinvestOption, selection: reinvestOption });

  const hasMatured = details?.matured ?? false;
  // Keyed by plain string because the option arrives as one; a value other than these two has no
  // description and shows the switch as off.
  const descriptions: Partial<Record<string, string>> = {
    [REINVEST]: hasMatured ? texts.reinvested_info_text : texts.reinvest_info_text,
    [PAYOUT_TO_WALLET]: hasMatured ? texts.transferred_info_text : texts.transfer_info_text,
  };
  // Keeps given at the present prop, so the check above doesn't take the tap back before the
  // caller has answered.
  const toggle = (isOn: boolean) => {
    const selection = isOn ? REINVEST : PAYOUT_TO_WALLET;
    setHeld({ given: reinvestOption, selection });
    onReinvestChange(selection);
  };
  return (
    <Panel testID={ReinvestInstructionTestIds.CONTAINER}>
      <View style={styles.head}>
        <ZUITextView
          variant="Label3-Wide"
          color="B03"
          upperCase
          testID={ReinvestInstructionTestIds.TITLE_TEXT}
          style={styles.title}
        >
          {title}
        </ZUITextView>
        <ZUIToggleSwitch
          aria-label={title}
          isOn={held.selection === REINVEST}
          disabled={hasMatured}
          testID={ReinvestInstructionTestIds.SWITCH}
          onToggle={toggle}
        />
      </View>
      <ZUITextView variant="Body2-Reg" testID={ReinvestInstructionTestIds.DESCRIPTION_TEXT}>
        {interpolate(descriptions[held.selection], { rate: details?.returnRate })}
      </ZUITextView>
    </Panel>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
