import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';

import type { PortfolioDataParams } from './params';

/** The button of the pop-up that opened a detail page, so that the portfolio can be chosen from there too. */
export function InvestBar({
  onSubmit,
  goBackOnSubmit,
}: Pick<PortfolioDataParams, 'onSubmit' | 'goBackOnSubmit'>) {
  const { invest_cta } = useTranslations().select_portfolio_card;
  const { goBack } = useAppNavigation();
  if (!onSubmit) return null;
  const invest = () => {
    if (goBackOnSubmit) goBack();
    onSubmit.run();
  };
  return (
    <ActionBar>
      <ZUIButton size="large" containerStyle={{ flex: 1 }} onPress={invest}>
        {invest_cta}
      </ZUIButton>
    </ActionBar>
  );
}
