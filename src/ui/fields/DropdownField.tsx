import { type FocusEvent, type KeyboardEvent, type ReactNode, useRef } from 'react';
import { Keyboard, Platform, type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { baseDropdownTestIDs } from '@/ui/testIds';
import { makeStyles, type PartialTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { afterPress } from './afterPress';
import { AnchoredMenu } from './AnchoredMenu';
import { type BaseFieldProps, TextField } from './TextField';

type OwnFieldProps = 'look' | 'press' | 'labelEnd' | 'state' | 'infoMessage' | 'RightComponent';

export interface BaseDropdownProps extends Omit<BaseFieldProps, OwnFieldProps> {
  /** What is chosen, in words. */
  value?: string;
  onDropDownPress?: () => void;
  dismissKeyboardOnPress?: boolean;
  /** Shows the children in a menu under the field. */
  isMenuVisible?: boolean;
  /** The customer closed the menu. */
  onDropdownDismiss?: () => void;
  /** Turns the caret, for callers that show a list of their own. */
  isExpanded?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  menuContainerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  showIcon?: boolean;
  error?: string;
  /** Drawn at the right end of the label's line. */
  renderTooltip?: () => ReactNode;
  theme?: PartialTheme;
  children?: ReactNode;
}

interface DropdownFieldProps extends BaseDropdownProps {
  look: BaseFieldProps['look'];
}

/**
 * A field whose value is chosen: a button with a menu over the page. When it is `editable`, the menu
 * stands in the page instead, since a layer would take the keyboard away.
 */
export function DropdownField({ theme, ...props }: DropdownFieldProps) {
  const field = <ThemedDropdown {...props} />;
  return theme ? <ThemeProvider theme={theme}>{field}</ThemeProvider> : field;
}

function ThemedDropdown({
  onDropDownPress,
  dismissKeyboardOnPress = false,
  isMenuVisible = false,
  onDropdownDismiss,
  isExpanded = isMenuVisible,
  contentStyle,
  menuContainerStyle,
  disabled = false,
  showIcon = true,
  error,
  renderTooltip,
  editable = false,
  containerStyle,
  testID,
  children,
  onBlur,
  ...field
}: Omit<DropdownFieldProps, 'theme'>) {
  const styles = useStyles();
  const box = useRef<View>(null);
  const press = () => {
    if (dismissKeyboardOnPress) Keyboard.dismiss();
    onDropDownPress?.();
  };
  const errorState = error ? 'error' : 'default';
  const menu = [styles.menu, menuContainerStyle];
  const content = <View style={[styles.content, contentStyle]}>{children}</View>;
  return (
    <View
      testID={testID}
      style={containerStyle}
      {...(editable && isMenuVisible && whenLeft(onDropdownDismiss))}
    >
      <TextField
        {...field}
        state={disabled ? 'disabled' : errorState}
        infoMessage={error}
        labelEnd={renderTooltip?.()}
        editable={editable && !disabled}
        press={
          editable
            ? undefined
            : {
                ref: box,
                onPress: press,
                isExpanded,
                testID: baseDropdownTestIDs.PRESSABLE_COMPONENT,
              }
        }
        onBlur={(event) => {
          onBlur?.(event);
          // A tap outside closes the keyboard; one on the menu doesn't.
          if (Platform.OS !== 'web' && isMenuVisible) onDropdownDismiss?.();
        }}
        RightComponent={
          showIcon ? (
            <ZUIIcon
              source={CaretDown}
              size={16}
              color={disabled ? 'B04' : 'B01'}
              style={[styles.caret, isExpanded && styles.open]}
            />
          ) : (
            <View style={styles.gap} />
          )
        }
      />
      {isMenuVisible && editable && <View style={[styles.inPage, menu]}>{content}</View>}
      {isMenuVisible && !editable && (
        <AnchoredMenu anchor={box} label={field.label} style={menu} onDismiss={onDropdownDismiss}>
          {content}
        </AnchoredMenu>
      )}
    </View>
  );
}

/** Browsers: the focus has left both field and menu, or Escape was pressed. */
function whenLeft(dismiss?: () => void): object {
  if (Platform.OS !== 'web') return {};
  return {
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent<HTMLElement>) => {
      if (!currentTarget.contains(relatedTarget)) afterPress(() => dismiss?.());
    },
    onKeyDown: ({ key }: KeyboardEvent) => {
      if (key === 'Escape') dismiss?.();
    },
  };
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  caret: { marginRight: spacing.s3 },
  open: { transform: [{ rotate: '180deg' }] },
  gap: { width: 8 },
  menu: { maxHeight: 500 },
  inPage: { marginTop: spacing.s1 },
  content: {
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.B06,
    backgroundColor: colors.W02,
  },
}));
