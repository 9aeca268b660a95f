import { View } from 'react-native';

import { ZelCard } from '@/ui/surfaces/ZelCard';
import { useTheme } from '@/ui/theme/useTheme';

import { Explained } from './Explained';
import type { SellingPoint } from './getAIUspConfig';

export function AccreditedUSPCard({ usps }: { usps: readonly SellingPoint[] }) {
  const { spacing } = useTheme();
  if (usps.length === 0) return null;
  return (
    <ZelCard outline spacious borderRadius="medium" style={{ gap: spacing.s4 }}>
      {usps.map(({ icon: Icon, ...texts }, place) => (
        <View key={place} style={{ flexDirection: 'row', gap: spacing.s3 }}>
          <Icon width={20} />
          <Explained {...texts} />
        </View>
      ))}
    </ZelCard>
  );
}
