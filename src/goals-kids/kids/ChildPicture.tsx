import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as user from '@/forms-charts/icons/phosphor/user';
import { ImageLoader } from '@/ui/images/ImageLoader';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { useTheme } from '@/ui/theme/useTheme';

const ic_empty_profile_pic = createIcon(user.fill, phosphor);

interface ChildPictureProps {
  uri?: string;
  size: number;
  testID?: string;
}

/** A child's photo in a circle, or the outline of somebody. */
export function ChildPicture({ uri, size, testID }: ChildPictureProps) {
  const { colors } = useTheme();
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (uri)
    return <ImageLoader source={{ uri }} contentFit="cover" style={circle} testID={testID} />;
  return (
    <View
      testID={testID}
      style={[
        circle,
        {
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.primaryContainerLow,
        },
      ]}
    >
      <ZUIIcon source={ic_empty_profile_pic} size={size / 2} color="B07" />
    </View>
  );
}
