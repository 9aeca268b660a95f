import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { type MarketPromo, RenderListItem } from './RenderListItem';

interface PromoViewProps extends MarketPromo {
  /** Its position in the market's terms. */
  dataIndex: number;
  /** Of the brokerage account. Before that nothing holds for the customer yet. */
  kycCompleted: boolean;
}

/** One set of terms of a market. */
export function PromoView({
  isActive,
  promoFields = [],
  expiry,
  dataIndex,
  kycCompleted,
}: PromoViewProps) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1 }}>
      {promoFields.map((promoField, index) => (
        <RenderListItem
          // The server sends the whole list anew.
          key={`${dataIndex}-${index}`}
          promoField={promoField}
          index={index}
          kycCompleted={kycCompleted}
          isActive={isActive}
          expiry={expiry}
        />
      ))}
    </View>
  );
}
