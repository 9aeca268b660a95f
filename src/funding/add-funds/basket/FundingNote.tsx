import type { ComponentProps } from 'react';

import { useTranslations } from '@/localisation/context';
import { DepositNote } from '@/shared/funding/AmountNotes';
import { useAppSelector } from '@/store/hooks';
import { selectBasketCurrencies } from '@/wealth/catalogue/store/basketSelectors';

type DepositNoteProps = ComponentProps<typeof DepositNote>;

/** What `DepositNote` says of a portfolio, for the customer's basket. */
export function BasketNote({ from, style }: Pick<DepositNoteProps, 'from' | 'style'>) {
  const { basket_text } = useTranslations().withdraw_funds_screen.conversion_section;
  const currencies = new Set(useAppSelector(selectBasketCurrencies).values());
  return [...currencies].map((to) => (
    <DepositNote key={to ?? ''} text={basket_text} from={from} to={to} style={style} />
  ));
}

/** Before money is paid in: what of it is converted, whether it is for one portfolio or for the customer's basket. */
export const FundingNote = ({
  isBasket = false,
  ...props
}: DepositNoteProps & { isBasket?: boolean }) =>
  isBasket ? <BasketNote from={props.from} style={props.style} /> : <DepositNote {...props} />;
