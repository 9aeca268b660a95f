/*
 * Combines a question, optional bullet points and `AnswerButtons`, with an optional tooltip that
 * opens a popup. The answer travels through `value` and `onChange` and is held by the caller; the
 * only state here is whether the popup is open. The label is both drawn as the question and passed
 * on as the name of the button group.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { AnswerButtons } from './AnswerButtons';
import type { RadioOption } from './RadioInputAdapter';

interface RadioInputBtnTypeAdapterProps<Value> {
  label?: string;
  isLabelBold?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Checked by length only: an empty list draws nothing, but `['']` still brings up the list with
   * its top margin.
   */
  bulletPoints?: readonly ReactNode[];
  options: readonly RadioOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  disabled?: boolean;
  error?: string;
  showDivider?: boolean;
  /** An icon beside the question opens a sheet with the explanation. */
  showTooltip?: boolean;
  /**
   * Serves twice: as the popup's caption and as the accessible name of the icon.
   */
  tooltipCaption?: string;
  tooltipModalBody?: ReactNode;
  /**
   * Takes precedence over `onTooltipClick`, which is only its default: with both given, just this
   * one runs, and with neither the icon still opens the popup.
   */
  onTooltipPress?: () => void;
  onTooltipClick?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A question of the older forms with its answers as buttons. */
export function RadioInputBtnTypeAdapter<Value>({
  label,
  isLabelBold = false,
  labelStyle,
  bulletPoints = [],
  options,
  value,
  onChange,
  disabled,
  error,
  showDivider = false,
  showTooltip = false,
  tooltipCaption,
  tooltipModalBody,
  onTooltipClick,
  onTooltipPress = onTooltipClick,
  style,
  testID,
}: RadioInputBtnTypeAdapterProps<Value>) {
  const { colors } = useTheme();
  // The icon opens the popup and its `onDismiss` closes it; the caller can't control it from
  // outside.
  const [isOpen, open, close] = useBooleanState();
  return (
    <View testID={testID} style={style}>
      {showDivider && <ZUIDivider style={{ marginBottom: spacing.l }} />}
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xxs }}>
        <AppText
          variant="body2"
          type={isLabelBold ? 'semiBold' : undefined}
          color={colors.B01}
          style={[{ flex: 1 }, labelStyle]}
        >
          {label}
        </AppText>
        {showTooltip && (
          <ToolTipButton
            aria-label={tooltipCaption}
            onPress={() => {
              // The caller hears of the press before the popup opens, so if this handler throws,
              // `open` isn't reached and the popup stays closed.
              onTooltipPress?.();
              open();
            }}
          />
        )}
      </View>
      {bulletPoints.length > 0 && (
        <BulletList
          variant="Caption1-Reg"
          lines={bulletPoints}
          style={{ gap: 0, marginTop: spacing.xxs }}
        />
      )}
      <AnswerButtons
        label={label}
        options={options}
        value={value}
        disabled={disabled}
        error={error}
        onChange={onChange}
      />
      <InfoPopup visible={isOpen} caption={tooltipCaption} onDismiss={close}>
        {tooltipModalBody}
      </InfoPopup>
    </View>
  );
}
