/*
 * Puts a list of contracts behind a dropdown header at the top of a ContractPage and the caller's
 * children below it. The dropdown offers no choices of its own: a press flips one local flag, and
 * the collapsible view under it follows that flag.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBaseDropdown } from '@/ui/fields/ZUIBaseDropdown';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import type { Contract } from './ContractCard';
import { ContractList } from './ContractList';
import { ContractPage } from './ContractPage';

const testIds = addPackage({ DOCUMENTS_DROPDOWN: 'documents_dropdown' });

interface ContractPageWrapperProps {
  contracts: readonly Contract[];
  testID?: string;
  /**
   * Rendered outside the collapsible view, so this content stays on the page whether the documents
   * are folded or not.
   */
  children?: ReactNode;
}

/** The page of the newer contract steps: the documents behind a dropdown, then the step's own content. */
export function ContractPageWrapper({ contracts, testID, children }: ContractPageWrapperProps) {
  const texts = useTranslations().sign_contract_screen;
  const { spacing } = useTheme();
  // Folded at first. The flag lives in this component, so it starts over whenever the page is
  // mounted again.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <ContractPage caption={texts.caption} testID={testID}>
      <View style={{ gap: spacing.s2 }}>
        <ZUIBaseDropdown
          label={texts.review_documents_text}
          placeholder={texts.contract_documents_text}
          value=""
          isExpanded={isExpanded}
          testID={testIds.DOCUMENTS_DROPDOWN}
          onDropDownPress={() => setExpanded(!isExpanded)}
        />
        <ZUICollapsibleView expanded={isExpanded}>
          <ContractList contracts={contracts} />
        </ZUICollapsibleView>
      </View>
      {children}
    </ContractPage>
  );
}
