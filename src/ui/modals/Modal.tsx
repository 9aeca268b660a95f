import { Children, cloneElement, isValidElement, type ReactNode, useEffect, useState } from 'react';
import {
  type DimensionValue,
  type KeyboardAvoidingViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { PhoneFrame } from '@/ui/theme/PhoneFrame';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import {
  getBodyStyles,
  getFooterStyles,
  getHeaderStyles,
  getModalStyles,
  type Insets,
} from './legacyModalStyles';
import { ModalLayer } from './ModalLayer';
import { ScrollWithIndicator } from './ScrollWithIndicator';
import { Sheet } from './Sheet';

interface ModalProps {
  visible?: boolean;
  modalTheme?: AppSupportedThemes;
  /** The body scrolls, with a bar of its own. */
  bodyScrollable?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  backdropColor?: string;
  /** The dimmed area was pressed. */
  onDismiss?: () => void;
  /** The back key, or Escape. */
  onRequestClose?: () => void;
  onShow?: () => void;
  keyboardProps?: Pick<KeyboardAvoidingViewProps, 'enabled'>;
  /** The children stand alone, without veil and panel. */
  useChildrenDirectly?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** What each section of a modal is given, over what the caller gave it. */
export interface SectionProps {
  modalTheme?: AppSupportedThemes;
  bodyScrollable?: boolean;
  isFirstChild?: boolean;
  /** Both only with `bodyScrollable`. */
  scrolledToTop?: boolean;
  updateScrollPosition?: (x: number, y: number) => void;
}

const nothing = () => {};

/** The older screens' modal: a panel at the bottom edge, made of a header, a body and a footer. */
export function Modal({
  visible = false,
  modalTheme = 'dark',
  bodyScrollable = false,
  bodyStyle,
  backdropColor,
  onDismiss,
  onRequestClose = nothing,
  onShow,
  keyboardProps,
  useChildrenDirectly = false,
  testID,
  children,
}: ModalProps) {
  const [scrolledToTop, setScrolledToTop] = useState(true);
  const { backdrop, body } = getModalStyles({ modalTheme, backdropColor });
  useEffect(() => {
    if (visible) onShow?.();
    // Once each time it opens.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [visible]);

  if (useChildrenDirectly) {
    return (
      visible && (
        <ModalLayer onRequestClose={onRequestClose}>
          <PhoneFrame overlay>
            <View testID={testID} style={{ flex: 1 }}>
              {children}
            </View>
          </PhoneFrame>
        </ModalLayer>
      )
    );
  }

  const updateScrollPosition = (_x: number, y: number) => setScrolledToTop(Math.round(y) <= 10);
  const sections = Children.map(children, (child, index) => {
    if (!isValidElement<SectionProps>(child)) return child;
    const props: SectionProps = { modalTheme, bodyScrollable, isFirstChild: index === 0 };
    if (bodyScrollable) Object.assign(props, { scrolledToTop, updateScrollPosition });
    return cloneElement(child, props);
  });
  return (
    <Sheet
      isVisible={visible}
      placement="bottom"
      swipeDirection={null}
      backdropColor={backdrop}
      backdropOpacity={1}
      avoidKeyboard={keyboardProps?.enabled}
      testID={testID}
      style={[body, bodyStyle]}
      onDismiss={onDismiss}
      onHardwareBackPress={onRequestClose}
    >
      <ThemeProvider theme={modalTheme === 'light' ? lightTheme : darkTheme}>
        {sections}
      </ThemeProvider>
    </Sheet>
  );
}

interface ModalHeaderProps extends SectionProps {
  heading?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function ModalHeader({ heading, style, children }: ModalHeaderProps) {
  return (
    <View style={[getHeaderStyles().header, style]}>
      {Boolean(heading) && (
        <AppText role="heading" variant="caption1" color="BT.2">
          {heading}
        </AppText>
      )}
      {children}
    </View>
  );
}

interface ModalBodyProps extends SectionProps {
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function ModalBody({
  height = 'auto',
  style,
  children,
  modalTheme,
  bodyScrollable = false,
  isFirstChild = false,
  updateScrollPosition,
}: ModalBodyProps) {
  return (
    <View style={[getBodyStyles({ isFirstChild }).body, style, { height }]}>
      {bodyScrollable ? (
        <ScrollWithIndicator theme={modalTheme} onScroll={updateScrollPosition}>
          {children}
        </ScrollWithIndicator>
      ) : (
        children
      )}
    </View>
  );
}

interface ModalFooterProps extends SectionProps {
  insets?: Insets;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function ModalFooter({ insets, buttonContainerStyle, style, children }: ModalFooterProps) {
  // A child that draws nothing keeps its place: one answer alone stands at the right.
  const slots = Array.isArray(children) ? (children as ReactNode[]) : [children];
  const styles = getFooterStyles({ childCount: slots.length, insets });
  return (
    <View style={[styles.footer, style]}>
      {slots.map((child, index) => (
        <View key={index} style={[styles.slot, buttonContainerStyle]}>
          {child}
        </View>
      ))}
    </View>
  );
}

Modal.Header = ModalHeader;
Modal.Body = ModalBody;
Modal.Footer = ModalFooter;
