import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { SheetDragArea } from './Sheet';

const testIDs = addPackage({ TITLE_NAME: 'modal_title', CLOSE_BTN: 'modal_close_btn' });

interface SheetTitleBarProps {
  title?: string;
  variant?: TypescaleKey;
  color?: ColorName;
  /** In place of the title. */
  children?: ReactNode;
  /** Without it there is no close button. */
  onClose?: () => void;
  closeButtonColor?: string;
  closeBtnTestID?: string;
  style?: StyleProp<ViewStyle>;
}

export function SheetTitleBar({
  title,
  variant,
  color,
  children,
  onClose,
  closeButtonColor,
  closeBtnTestID = testIDs.CLOSE_BTN,
  style,
}: SheetTitleBarProps) {
  const { general } = useTranslations();
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const bar = (
    <View style={[styles.bar, style]}>
      {children ?? (
        <ZUITextView
          role={title ? 'heading' : undefined}
          testID={testIDs.TITLE_NAME}
          variant={variant}
          color={color}
          style={styles.title}
        >
          {title}
        </ZUITextView>
      )}
      {onClose && (
        <AnimatedRipple
          role="button"
          aria-label={general.close_cta}
          testID={closeBtnTestID}
          borderless
          centreRipple
          hitSlop={10}
          style={styles.close}
          onPress={onClose}
        >
          <ZUIIcon source={Cancel} width={16} height={16} color={closeButtonColor} />
        </AnimatedRipple>
      )}
    </View>
  );
  // Where text is large, the bar may scroll with the content.
  return isTextLarge ? bar : <SheetDragArea>{bar}</SheetDragArea>;
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.s4 },
  title: { flex: 1 },
  close: { marginLeft: spacing.s3, marginRight: spacing.s1 },
}));
