/*
 * Draws the small button for adding funds; callers choose only its handler and variant, since the
 * text, size and test id are set here after the spread.
 */
import { useTranslations } from '@/localisation/context';
import { ZUIButton, type ZUIButtonProps } from '@/ui/press/ZUIButton';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

export function AddFundsButton(props: Pick<ZUIButtonProps, 'onPress' | 'variant'>) {
  const texts = useTranslations().grouped_portfolio_details_screen;
  return (
    <ZUIButton
      {...props}
      uppercase
      size="small"
      containerStyle={{ minWidth: 94 }}
      testID={ids.ADD_FUNDS}
    >
      {texts.add_funds_cta}
    </ZUIButton>
  );
}
