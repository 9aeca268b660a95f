import type { ComponentProps } from 'react';

import type { Currency } from '@/constants/countries';
import { SegmentControl } from '@/ui/controls/SegmentControl';

import { currencySwitcherTestIds } from './testIds';

type Segment = ComponentProps<typeof SegmentControl>['segments'][number];

interface CurrencySwitcherProps {
  currencyTabs: readonly { key: Currency; label: string; leftIcon?: Segment['LeftIcon'] }[];
  selectedTabIndexFromProps?: number;
  onCurrencyChange: (index: number) => void;
}

export function CurrencySwitcher(props: CurrencySwitcherProps) {
  return (
    <SegmentControl
      testID={currencySwitcherTestIds.CONTAINER}
      segments={props.currencyTabs.map(({ leftIcon, ...tab }) => ({ ...tab, LeftIcon: leftIcon }))}
      selectedTabIndexFromProps={props.selectedTabIndexFromProps}
      segmentTabStyles={{ flex: 1 }}
      onSelect={props.onCurrencyChange}
    />
  );
}
