import { View } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export const secondaryTestIds = addPackage({
  CONTAINER: 'secondary_container',
  TITLE: 'secondary_title',
  DESCRIPTION: 'secondary_description',
  ICON: 'secondary_icon',
});

interface SecondaryEmptyViewProps {
  icon: IconComponent;
  iconSize?: number;
  title: string;
  description?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  testID?: string;
}

/** Says why a list is empty, in the middle of the free height. */
export function SecondaryEmptyView({
  icon: Icon,
  iconSize = 40,
  title,
  description,
  buttonText,
  onButtonPress,
  testID = secondaryTestIds.CONTAINER,
}: SecondaryEmptyViewProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.area}>
      <Icon width={iconSize} testID={secondaryTestIds.ICON} />
      <ZUITextView
        role="heading"
        variant="Price4-Reg"
        color="B02"
        testID={secondaryTestIds.TITLE}
        style={styles.centred}
      >
        {title}
      </ZUITextView>
      <ZUITextView color="B03" testID={secondaryTestIds.DESCRIPTION} style={styles.centred}>
        {description}
      </ZUITextView>
      {buttonText && onButtonPress && (
        <ZUIButton uppercase containerStyle={styles.button} onPress={onButtonPress}>
          {buttonText}
        </ZUIButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s6,
    paddingBottom: spacing.s8,
  },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s3 },
}));
