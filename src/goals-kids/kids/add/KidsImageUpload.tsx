import { StyleSheet, View } from 'react-native';

import { ChildPicture } from '@/goals-kids/kids/ChildPicture';
import { useTranslations } from '@/localisation/context';
import { PermissionError } from '@/shared/documents/PermissionError';
import { SelectDocumentUpload } from '@/shared/documents/SelectDocumentUpload';
import { UPLOAD_STATES } from '@/shared/documents/uploadBox';
import { useDocUpload } from '@/shared/documents/useDocUpload';
import { useOptionSheet } from '@/shared/documents/useOptionSheet';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { Spinner } from '@/ui/surfaces/Spinner';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

const testIDs = {
  CONTAINER: 'KIDS_IMAGE_CONTAINER',
  IMAGE: 'KIDS_IMAGE_IMAGE',
  BTN: 'KIDS_IMAGE_BTN',
};

const SIZE = 80;

interface KidsImageUploadProps {
  /** The photo's address; "" without one. */
  value: string;
  disabled: boolean;
  onChange: (url: string) => void;
  onUploadingChange: (isUploading: boolean) => void;
}

/** Takes a child's photo from the camera or the gallery, and uploads it at once. */
export function KidsImageUpload({
  value,
  disabled,
  onChange,
  onUploadingChange,
}: KidsImageUploadProps) {
  const styles = useStyles();
  const { add_child_screen: texts } = useTranslations().kids_portfolio;
  const { uploadState, onSelect } = useDocUpload({
    fileUrl: value,
    onSuccessCb: ({ docFile }) => onChange(docFile),
    onUploadingChange,
  });
  const { open, sheet, permissionPopup } = useOptionSheet();
  const isUploading = uploadState === UPLOAD_STATES.UPLOADING;
  const photoText = value ? texts.edit_pic_cta : texts.add_pic_cta;
  const isLocked = disabled || isUploading;
  return (
    <View testID={testIDs.CONTAINER} style={styles.control}>
      <View style={styles.circle}>
        <ChildPicture uri={value || undefined} size={SIZE} testID={testIDs.IMAGE} />
        {isUploading && (
          <Announced text={texts.uploading_text}>
            <View role="progressbar" aria-label={texts.uploading_text} style={styles.loader}>
              <Spinner color={darkTheme.colors.B01} size={24} />
            </View>
          </Announced>
        )}
      </View>
      <View style={styles.buttons}>
        <ZUITextButton disabled={isLocked} testID={testIDs.BTN} onPress={open}>
          {photoText}
        </ZUITextButton>
        {Boolean(value) && (
          <ZUITextButton type="dark" disabled={isLocked} onPress={() => onChange('')}>
            {texts.remove_pic_cta}
          </ZUITextButton>
        )}
      </View>
      <SelectDocumentUpload
        {...sheet}
        variant="brand"
        photoTitle={photoText}
        onSelect={(photo) => {
          sheet.onDismiss();
          onSelect?.(photo);
        }}
      />
      <PermissionError {...permissionPopup} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  control: { alignItems: 'center', gap: spacing.s3 },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  loader: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  buttons: { flexDirection: 'row', gap: spacing.s6 },
}));
