import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { networkStatus } from '@/services/network';
import { Sheet, type SheetBehaviour } from '@/ui/modals/Sheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';

const testIDs = addPackage({
  CLOSE_BTN: 'close_btn',
  BOTTOM_SHEET_POP_UP: 'bottom_sheet_pop_up',
});

interface BottomSheetProps extends Omit<SheetBehaviour, 'isVisible' | 'onDismiss'> {
  visible: boolean;
  /** Called on every way to close it, and when the connection is lost, even while the sheet is hidden. */
  onDismiss: () => void;
  /** What a screen reader calls it. */
  label?: string;
  /** Of the content, with its background and corners. */
  style?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
  /** In place of the usual close button. */
  closeButton?: ReactNode;
  /** From the edges of the content to the close button. */
  top?: number;
  right?: number;
  avoidKeyboardView?: boolean;
}

/** The sheet of the older screens. */
export function BottomSheet({
  visible,
  onDismiss,
  style,
  modalStyle,
  showCloseButton = false,
  closeButton,
  top = 16,
  right = 16,
  avoidKeyboardView = true,
  children,
  ...rest
}: BottomSheetProps) {
  const dismiss = useRef(onDismiss);
  useEffect(() => {
    dismiss.current = onDismiss;
  });
  useEffect(
    () =>
      networkStatus.subscribe((isConnected) => {
        if (!isConnected) dismiss.current();
      }),
    [],
  );
  return (
    <Sheet
      backdropOpacity={0.8}
      swipeDirection={null}
      avoidKeyboard={avoidKeyboardView}
      testID={testIDs.BOTTOM_SHEET_POP_UP}
      {...rest}
      isVisible={visible}
      placement="bottom"
      areaStyle={modalStyle}
      onDismiss={onDismiss}
    >
      <View style={style}>
        {children}
        {showCloseButton &&
          (closeButton ?? <CloseButton place={{ top, right }} onPress={onDismiss} />)}
      </View>
    </Sheet>
  );
}

function CloseButton({ place, onPress }: { place: ViewStyle; onPress: () => void }) {
  const { general } = useTranslations();
  return (
    <AnimatedRipple
      role="button"
      aria-label={general.close_cta}
      testID={testIDs.CLOSE_BTN}
      borderless
      centreRipple
      maxRippleRadius={20}
      variant="dark"
      hitSlop={10}
      style={[closeStyle, place]}
      onPress={onPress}
    >
      <ZUIIcon source={Cancel} size={10} color="#616161" />
    </AnimatedRipple>
  );
}

const closeStyle = {
  position: 'absolute',
  width: 24,
  height: 24,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 12,
  backgroundColor: '#e6e6e6',
} as const;
