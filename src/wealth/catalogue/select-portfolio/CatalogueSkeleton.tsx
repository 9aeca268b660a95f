import { View } from 'react-native';

import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

const ROWS = [0, 1, 2, 3, 4];

/** Headings of categories while they are loading */
export const CatalogueSkeleton = () =>
  ROWS.map((row) => (
    <View key={row} style={{ height: 92, paddingHorizontal: 16, paddingVertical: 16 }}>
      <CustomContentLoader>
        <TextBox width="45%" height={20} />
        <TextBox y={32} width="80%" height={14} />
      </CustomContentLoader>
    </View>
  ));
