import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

import type { PortfolioDataParams } from './params';
import { SCOPES } from './scopes';

/** The button of the page that opened a detail page, so that the portfolio can be chosen or changed from there too. */
export function InvestBar({
  onSubmit,
  goBackOnSubmit,
  scope,
}: Pick<PortfolioDataParams, 'onSubmit' | 'goBackOnSubmit' | 'scope'>) {
  const { select_portfolio_card, general } = useTranslations();
  const { goBack } = useAppNavigation();
  if (!onSubmit) return null;
  const invest = () => {
    if (goBackOnSubmit) goBack();
    onSubmit.run();
  };
  return (
    <ActionBar>
      <ZUIButton size="large" containerStyle={{ flex: 1 }} onPress={invest}>
        {scope === SCOPES.EDIT_PORTFOLIO
          ? general.portfolio_buttons.edit_portfolio_cta
          : select_portfolio_card.invest_cta}
      </ZUIButton>
    </ActionBar>
  );
}
