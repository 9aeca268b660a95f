import { View } from 'react-native';

import { ContentSkeleton } from './ContentSkeleton';

export const RowsSkeleton = () => (
  <View style={{ height: 282, marginTop: 12 }}>
    <ContentSkeleton />
  </View>
);
