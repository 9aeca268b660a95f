import { View } from 'react-native';

import { ContentSkeleton } from '@/home/brokerage/ContentSkeleton';

export const RowsSkeleton = () => (
  <View style={{ height: 282, marginTop: 12 }}>
    <ContentSkeleton />
  </View>
);
