import { StyleSheet } from 'react-native';

import { MaturityOptionsEnum } from '@/constants/portfolios';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ReinvestInstructionV2 } from '@/wealth/guaranteed-cash/guaranteed/reinvest/ReinvestInstructionV2';
import { TenorPills } from '@/wealth/guaranteed-cash/guaranteed/reinvest/TenorPills';

import { InstructionPanel } from './InstructionPanel';
import { useMaturitySheet } from './MaturitySheetContext';
import { SelectBox } from './SelectBox';
import { useInstructionRows } from './useInstructionRows';
import { type MaturityInstructionProps, useMaturityInstruction } from './useMaturityInstruction';

/** What happens to the money at the end of the term, and after it the ways to move it now. */
export function GuaranteedMaturityInstruction(props: MaturityInstructionProps) {
  const texts = useTranslations().portfolio.maturity_instruction_section;
  const { openSheet } = useMaturitySheet();
  const flow = useMaturityInstruction(props);
  const { rows, note } = useInstructionRows(flow);
  const { tenureDetails } = props.portfolio.guaranteedPortfolioDetails;
  return (
    <InstructionPanel
      flow={flow}
      running={
        <>
          {rows.map((row) => (
            <SelectBox key={row.label} {...row} />
          ))}
          {note && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {note}
            </ZUITextView>
          )}
          {flow.instruction.maturityOption === MaturityOptionsEnum.REINVEST && (
            <ReinvestInstructionV2
              tenureDetails={tenureDetails}
              selectedTenure={flow.nextTenure}
              onSelect={flow.reinvestFor}
            />
          )}
        </>
      }
      idle={
        <>
          <TenorPills tenureDetails={tenureDetails} />
          <ZUITextButton
            upperCase
            icon={ArrowRight}
            iconAlignment="right"
            containerStyle={styles.link}
            onPress={() => openSheet('otherOptions')}
          >
            {texts.other_options_text}
          </ZUITextButton>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
