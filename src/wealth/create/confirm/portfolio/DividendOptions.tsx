/*
 * Lets the customer choose between reinvesting dividends and having them paid out. It holds no
 * state: the caller passes the chosen option in `value`, and a tap reports the new one through
 * `onChange`. While payout is chosen, `MissingPayoutBank` is placed below the options.
 */
import { DIVIDEND_OPTIONS, type DividendOption } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { Options } from '@/ui/controls/Options';
import { RadioButtonWithLabel } from '@/ui/controls/RadioButtonWithLabel';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { Section } from '@/wealth/create/confirm/Section';
import { MissingPayoutBank } from '@/wealth/guaranteed-cash/payout/MissingPayoutBank';

interface DividendOptionsProps {
  /**
   * When undefined, neither option is selected.
   */
  value?: DividendOption;
  disabled: boolean;
  onChange: (option: DividendOption) => void;
}

export function DividendOptions({ value, disabled, onChange }: DividendOptionsProps) {
  const texts = useTranslations().confirmPortfolio;
  // Built during render because the labels follow the current language. `value` is spread into the
  // radio button along with the texts, and serves as its key and for the comparison with the
  // chosen option.
  const options = [
    {
      value: DIVIDEND_OPTIONS.REINVEST,
      label: texts.reinvest_text,
      subText: texts.reinvest_description_text,
    },
    {
      value: DIVIDEND_OPTIONS.PAYOUT,
      label: texts.payout_text,
      subText: texts.payout_description_text,
    },
  ];
  return (
    <Section caption={texts.manage_dividends_caption}>
      <Options label={texts.manage_dividends_caption}>
        {options.map((option) => (
          <RadioButtonWithLabel
            key={option.value}
            {...option}
            isSelected={option.value === value}
            disabled={disabled}
            onSelect={onChange}
          />
        ))}
      </Options>
      {value === DIVIDEND_OPTIONS.PAYOUT && <MissingPayoutBank />}
      <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.min_amount_for_payout_text} />
    </Section>
  );
}
