import { type ReactNode, useState } from 'react';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { addPackage } from '@/ui/testIds';
import { FormPage } from '@/wealth/create/confirm/FormPage';
import { NameField } from '@/wealth/create/confirm/NameField';
import { SubmitBar } from '@/wealth/create/confirm/SubmitBar';

import type { EditedPortfolio } from './changes';
import { useSaveEdit } from './useSaveEdit';

export const testIds = addPackage({
  EDIT_PORTFOLIO_INPUT: 'edit_portfolio_input',
  UPDATE_CTA: 'update_cta',
});

interface EditFormProps {
  portfolio: Portfolio;
  /** What the pages before have changed. */
  editedPortfolio?: EditedPortfolio;
  sourceScreen?: string;
  children: ReactNode;
}

/** The last step of every edit: the name, what else is to be seen, and the button that saves. */
export function EditForm({ portfolio, editedPortfolio, sourceScreen, children }: EditFormProps) {
  const { editActivePortfolioPopup: texts } = useTranslations();
  const { handleSubmit, isSubmitting } = useSaveEdit(portfolio, sourceScreen);
  const [typed, setTyped] = useState(portfolio.name);
  const name = typed.trim();
  const footer = (
    <SubmitBar
      text={texts.update}
      isBusy={isSubmitting}
      disabled={!name}
      testID={testIds.UPDATE_CTA}
      onPress={() => handleSubmit({ ...editedPortfolio, name })}
    />
  );
  return (
    <FormPage isCreated={false} footer={footer}>
      <NameField
        label={texts.portfolioName}
        ownName=""
        value={typed}
        actionButtonIcon={typed ? Cancel : undefined}
        actionButtonLabel={texts.clear_name_label}
        testID={testIds.EDIT_PORTFOLIO_INPUT}
        onActionButtonPress={() => setTyped('')}
        onChange={setTyped}
      />
      {children}
    </FormPage>
  );
}
