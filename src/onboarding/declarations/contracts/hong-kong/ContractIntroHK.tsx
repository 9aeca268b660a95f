/*
 * Shows the caption, an instruction and the translated list of what the agreement contains, with a
 * footer button that calls showContract. It neither opens the document nor records that it was
 * read: both are left to the parent.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { BulletPoint } from '@/onboarding/declarations/contracts/BulletPoint';
import { ContractPage } from '@/onboarding/declarations/contracts/ContractPage';
import type { StepProps } from '@/onboarding/flow/step';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { hkSignContractIntroTestIds as testIds } from './testIds';

interface ContractIntroHKProps extends Pick<StepProps, 'footer'> {
  /**
   * Called from the footer; SignContractHK opens the agreement here and stays on this introduction
   * until the reading is confirmed.
   */
  showContract: () => void;
  /**
   * Falls back to the introduction's own container ID; SignContractHK passes a different one.
   */
  testID?: string;
}

/** Says what the agreement holds, before it is read. */
export function ContractIntroHK({
  footer: Footer,
  showContract,
  testID = testIds.CONTAINER,
}: ContractIntroHKProps) {
  const texts = useTranslations().sign_contract_screen;
  const { spacing } = useTheme();
  // The footer is a sibling of the scrolling page, so it doesn't scroll away with the list.
  return (
    <>
      <ContractPage
        upperCase
        caption={texts.caption}
        captionTestID={testIds.CAPTION}
        testID={testID}
      >
        <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.DESCRIPTION}>
          {texts.instruction_text}
        </ZUITextView>
        <View testID={testIds.CONTRACTS_LIST} style={{ gap: spacing.s3 }}>
          {texts.contracts_section.contract_list.map((contract) => (
            <BulletPoint key={contract} label={contract} />
          ))}
        </View>
      </ContractPage>
      <Footer primaryText={texts.review_contract_cta} onPrimarySubmit={showContract} />
    </>
  );
}
