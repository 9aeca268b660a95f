import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { ZUIButton, type ZUIButtonProps } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { emptyViewTestIDs } from './emptyViewTestIds';

const secondaryTestIds = addPackage({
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
  buttonVariant?: ZUIButtonProps['variant'];
  buttonSize?: ZUIButtonProps['size'];
  btnContainerStyle?: StyleProp<ViewStyle>;
  /** Of the card; `style` is for the area around it. */
  secCardStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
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
  buttonVariant,
  buttonSize,
  btnContainerStyle,
  secCardStyle,
  style,
  testID = secondaryTestIds.CONTAINER,
}: SecondaryEmptyViewProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.area, style]}>
      <View style={[styles.card, secCardStyle]}>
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
        {Boolean(buttonText) && onButtonPress && (
          <ZUIButton
            uppercase
            variant={buttonVariant}
            size={buttonSize}
            testID={emptyViewTestIDs.EMPTY_VIEW_CTA}
            containerStyle={[styles.button, btnContainerStyle]}
            onPress={onButtonPress}
          >
            {buttonText}
          </ZUIButton>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  area: { flex: 1, justifyContent: 'center', paddingBottom: spacing.s8 },
  card: { alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s6 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s3 },
}));
