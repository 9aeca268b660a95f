import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ValueFigureProps {
  value: number;
  currency: string;
  testID?: string;
}

/** The account's value in large type. One piece for the home and the portfolio pages, which agree to the cent. */
export function ValueFigure({ value, currency, testID }: ValueFigureProps) {
  const { fonts } = useTheme();
  const [whole, cents] = formatAmountValue(value).split('.');
  return (
    <ZUITextView
      variant="Price1-Reg"
      numberOfLines={1}
      adjustsFontSizeToFit
      testID={testID}
      style={fonts.figures}
    >
      <ZUITextView variant="Price3-Reg">{`${getCurrencySymbol(currency)} `}</ZUITextView>
      {whole}
      <ZUITextView variant="Price3-Reg">{`.${cents}`}</ZUITextView>
    </ZUITextView>
  );
}
