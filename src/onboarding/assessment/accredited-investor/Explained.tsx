import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';

/** A title with its description below, filling the rest of a row. */
export function Explained({ title, description }: { title?: string; description?: string }) {
  return (
    <View style={{ flex: 1, gap: 2 }}>
      <TextView variant="Body-Bolder-Md" color="materialOnSurface">
        {title}
      </TextView>
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
        {description}
      </TextView>
    </View>
  );
}
