import { View } from 'react-native';
import { Circle } from 'react-native-svg';

import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

const RADIUS = 33;
const BAR = 70;
const SLOT = BAR + 16;

/** Circles with their names, where those of the stories will stand. */
export const ContentSkeleton = () => (
  <View style={{ height: 100, marginLeft: 16 }}>
    <CustomContentLoader variant="at-blue">
      {[0, 1, 2, 3, 4, 5].map((index) => [
        <Circle key={`${index}`} cx={index * SLOT + RADIUS} cy={RADIUS} r={RADIUS} />,
        <TextBox key={`${index}-name`} x={index * SLOT} y={73} width={BAR} height={24} />,
      ])}
    </CustomContentLoader>
  </View>
);
