/*
 * Shows a bottom sheet that lists items, each with an icon, a label, a value and a description
 * below. It keeps no state: the caller decides when it is visible and what it says.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { DETAILS_MODAL_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The parent owns the visibility. A sheet can just ask to be closed through onDismiss, and the
 * parent must then set isVisible to false.
 */
export interface SheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

interface DetailItem {
  /**
   * Also the React key of the item, so labels within one sheet must differ.
   */
  label: string;
  description: string;
  /** Written out, or a figure of its own */
  value: ReactNode;
  icon: IconSource;
}

interface DetailModalProps extends SheetProps {
  title: string;
  items: readonly DetailItem[];
}

/** Explains a figure, or breaks it down. */
export function DetailModal({ items, ...sheet }: DetailModalProps) {
  // The title travels to the modal in the rest props. A divider goes before each item but the
  // first, so a single item has none. A string value is wrapped in a text view, because React
  // Native does not allow bare strings inside a View; an element is placed as it is.
  const styles = useStyles();
  const split = useSplit();
  return (
    <ZUIBottomSheetModal {...sheet}>
      {items.map(({ label, description, value, icon }, index) => (
        <Fragment key={label}>
          {index > 0 && <ZUIDivider />}
          <View style={styles.block}>
            <View style={styles.line}>
              <ZUIIcon source={icon} size={16} color="B03" />
              <View style={split.row}>
                <ZUITextView variant="Sub3-Semi" testID={ids.ROW_LABEL} style={split.start}>
                  {label}
                </ZUITextView>
                <View testID={ids.ROW_VALUE}>
                  {typeof value === 'string' ? (
                    <ZUITextView variant="Sub3-Semi">{value}</ZUITextView>
                  ) : (
                    value
                  )}
                </View>
              </View>
            </View>
            <ZUITextView variant="Caption1-Reg" color="B03" testID={ids.ROW_DESCRIPTION}>
              {description}
            </ZUITextView>
          </View>
        </Fragment>
      ))}
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s1, paddingVertical: spacing.s3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
