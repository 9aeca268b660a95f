import { View } from 'react-native';

import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT, TextBox } from '@/ui/feedback/TextSkeleton';

/** Three rows in the shape of those that are loading. */
export const InvestmentsSkeleton = () =>
  [0, 1, 2].map((row) => (
    <View key={row} style={{ height: 68, paddingHorizontal: 16, paddingVertical: 14 }}>
      <CustomContentLoader>
        <TextBox width={40} height={40} r={8} />
        <TextBox x={52} y={4} width="35%" height={0.7 * TEXTBOX_HEIGHT} />
        <TextBox x={52} y={24} width="25%" height={0.6 * TEXTBOX_HEIGHT} />
        <TextBox x="75%" y={4} width="25%" height={0.7 * TEXTBOX_HEIGHT} />
        <TextBox x="85%" y={24} width="15%" height={0.6 * TEXTBOX_HEIGHT} />
      </CustomContentLoader>
    </View>
  ));
