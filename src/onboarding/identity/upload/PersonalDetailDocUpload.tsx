/*
 * Lays out a labelled upload field around props from `useDocumentField`, which serves both the box
 * and the popup that confirms a deletion. The outer group carries the label, the test ID and the
 * disabled state for accessibility.
 */
import { StyleSheet, View } from 'react-native';

import { DeleteDocumentPopup } from '@/shared/documents/DeleteDocumentPopup';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { DocUploadLegacy } from './DocUploadLegacy';
import { uploadThemes } from './uploadThemes';
import { type DocumentFieldProps, useDocumentField } from './useDocumentField';

/** `OnboardingDocUpload` of the older design. */
export function PersonalDetailDocUpload(props: DocumentFieldProps) {
  const { label, disabled = false, modalTheme = 'light', style, testID } = props;
  const { control, deletion } = useDocumentField(props);
  // Dimming the group is only visual; `disabled` has to be passed to the control as well. The
  // caller's `style` comes last, so it overrides both the margins and the dimming.
  return (
    <View
      role="group"
      aria-label={label}
      aria-disabled={disabled}
      testID={testID}
      style={[styles.field, disabled && styles.disabled, style]}
    >
      <AppText variant="body2" color={uploadThemes[modalTheme].text} style={styles.label}>
        {label}
      </AppText>
      <DocUploadLegacy {...control} docTheme={modalTheme} disabled={disabled} />
      <DeleteDocumentPopup {...deletion} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: spacing.l, marginTop: spacing.l },
  disabled: { opacity: 0.4 },
  label: { marginBottom: spacing.xs },
});
