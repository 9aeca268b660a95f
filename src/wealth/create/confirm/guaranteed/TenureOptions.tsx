/*
 * Turns the store's rates for a portfolio type into a choice of terms. It keeps no selection
 * itself: the parent passes the value in and hears of a press through `onChange`. How many terms
 * there are decides between nothing, a plain text and radio buttons.
 */
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { Options } from '@/ui/controls/Options';
import { RadioButtonWithLabel } from '@/ui/controls/RadioButtonWithLabel';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getPlovaGuaranteedReturn } from '@/wealth/catalogue/store/contentSelectors';
import { Panel } from '@/wealth/create/confirm/Panel';

const testIds = addPackage({ TENURES: 'tenures' });

interface TenureOptionsProps {
  /** Without it, the term that the server puts first. */
  value?: string;
  onChange: (maturityPeriod: string) => void;
  portfolioType: string;
}

/** The terms on offer, each with its rate. */
export function TenureOptions({ value, onChange, portfolioType }: TenureOptionsProps) {
  const texts = useTranslations().confirm_portfolio_screen.pre_overview_container;
  const { maturityRateMapping, defaultMaturityPeriod } = useAppSelector((state) =>
    getPlovaGuaranteedReturn(state, portfolioType),
  );
  // With a rate value of 12, a suffix of "% p.a." and a label of "6 months", the line reads "12%
  // p.a. | 6 months". The map's key, not the label, goes to `onChange`.
  const options = Object.entries(maturityRateMapping).map(([key, rate]) => ({
    value: key,
    label: `${rate.value}${texts.pa_text} | ${rate.label}`,
  }));
  const [first, second] = options;
  if (!first) return null;
  // A single term leaves nothing to choose, so it is plain text and `onChange` isn't called. The
  // parent has to settle on that term by itself.
  if (!second)
    return (
      <Panel>
        <ZUITextView variant="Sub2-Semi" testID={testIds.TENURES}>
          {first.label}
        </ZUITextView>
      </Panel>
    );
  // A given value that matches no key leaves all buttons unselected, as the default steps in only
  // for a missing value.
  return (
    <Options label={texts.select_rate_and_term_caption}>
      {options.map((option) => (
        <RadioButtonWithLabel
          key={option.value}
          {...option}
          canReselect
          isSelected={option.value === (value ?? defaultMaturityPeriod)}
          labelTestID={testIds.TENURES}
          onSelect={onChange}
        />
      ))}
    </Options>
  );
}
