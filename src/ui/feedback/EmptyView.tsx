/*
 * Draws what stands in place of an empty list: a picture with centred text below it. `EmptyView`
 * adds the caller's children and a button, while `TertiaryEmptyView` has a heading and a
 * description instead. Both share the column style and `Picture`, which sizes the image from the
 * width of the frame.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppButton, type AppButtonProps } from '@/ui/press/AppButton';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';

import { emptyViewTestIDs as testIDs } from './emptyViewTestIds';

const tertiaryTestIds = {
  CONTAINER: 'tertiary_container',
  TITLE: 'tertiary_title',
  DESCRIPTION: 'tertiary_description',
  IMAGE: 'tertiary_image',
};

interface EmptyViewProps extends Pick<AppButtonProps, 'icon' | 'iconPosition' | 'iconProps'> {
  image?: IconSource;
  imageHeight?: number;
  imgStyle?: StyleProp<ViewStyle>;
  /**
   * An empty string counts as left out, so no blank line takes up a gap in the column.
   */
  text?: string;
  /**
   * The button needs both this and `onButtonPress`; with one of them missing it is not drawn.
   */
  buttonText?: string;
  onButtonPress?: () => void;
  buttonType?: AppButtonProps['type'];
  buttonFillType?: AppButtonProps['fillType'];
  btnTextVariant?: AppButtonProps['textVariant'];
  /**
   * Handed on as the button's `buttonStyleCustom`, whereas `btnContainerStyle` becomes its
   * `style`.
   */
  btnStyle?: StyleProp<ViewStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A picture, a sentence and a way on, where an older list has nothing. */
export function EmptyView({
  image,
  imageHeight,
  imgStyle,
  text,
  buttonText,
  onButtonPress,
  buttonType = 'at-transparent',
  buttonFillType = 'outlined',
  btnTextVariant = 'button-unnamed-2',
  btnStyle,
  btnContainerStyle,
  style,
  testID = testIDs.CONTAINER,
  children,
  ...icon
}: EmptyViewProps) {
  // What is left in `icon` are the three icon props picked from the button's own. They are spread
  // first, so the settings named after them hold.
  return (
    <View testID={testID} style={[styles.column, style]}>
      <Picture source={image} height={imageHeight} style={imgStyle} testID={testIDs.IMAGE} />
      {Boolean(text) && (
        <AppText centered variant="caption1" color="N.14" testID={testIDs.TEXT}>
          {text}
        </AppText>
      )}
      {children}
      {Boolean(buttonText) && onButtonPress && (
        <AppButton
          {...icon}
          fullWidth
          throttle
          theme="light"
          type={buttonType}
          fillType={buttonFillType}
          textVariant={btnTextVariant}
          testID={testIDs.EMPTY_VIEW_CTA}
          style={btnContainerStyle}
          buttonStyleCustom={btnStyle}
          onPress={onButtonPress}
        >
          {buttonText}
        </AppButton>
      )}
    </View>
  );
}

interface TertiaryEmptyViewProps extends Pick<EmptyViewProps, 'image' | 'style' | 'testID'> {
  title: string;
  description?: string;
}

/** The same with a title, and without a way on. */
export function TertiaryEmptyView({
  image,
  title,
  description,
  style,
  testID = tertiaryTestIds.CONTAINER,
}: TertiaryEmptyViewProps) {
  // The caller's `style` comes last and can undo the lowering. No height is passed to the picture,
  // so it gets the default of 220.
  return (
    <View testID={testID} style={[styles.column, styles.lowered, style]}>
      <Picture source={image} testID={tertiaryTestIds.IMAGE} />
      <AppText
        centered
        role="heading"
        variant="subtitle2"
        color="N.15"
        testID={tertiaryTestIds.TITLE}
      >
        {title}
      </AppText>
      <AppText centered variant="caption1" color="N.14" testID={tertiaryTestIds.DESCRIPTION}>
        {description}
      </AppText>
    </View>
  );
}

interface PictureProps {
  source?: IconSource;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/**
 * The width is that of the frame less `spacing.l` on both sides, the padding of the column around
 * it. It does not measure the parent, so in a narrower container the picture would stick out. A
 * change to the column's padding has to be repeated here.
 */
function Picture({ source, height = 220, style, testID }: PictureProps) {
  const { width } = useFrame();
  return (
    <View style={style}>
      <ZUIIcon source={source} width={width - 2 * spacing.l} height={height} testID={testID} />
    </View>
  );
}

/**
 * A margin in percent is taken from the parent's width, even at the top: in a parent 400 wide, 15%
 * lowers the column by 60, whatever the height.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.xs, padding: spacing.l },
  lowered: { marginTop: '15%' },
});
