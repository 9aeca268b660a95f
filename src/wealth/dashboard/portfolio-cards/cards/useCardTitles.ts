import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectCardTitles } from '@/store/user/selectors';

/** The captions of a card's two figures, which the server may word for an account. */
export function useCardTitles() {
  const texts = useTranslations().grouped_portfolio_details_screen;
  const titles = useAppSelector(selectCardTitles);
  return {
    currentValue: titles?.currentValue || texts.current_value_text,
    portfolioReturns: titles?.portfolioReturns || texts.portfolio_returns_text,
  };
}
