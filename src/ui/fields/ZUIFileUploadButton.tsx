import { View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as file } from '@/forms-charts/icons/phosphor/file-text';
import { regular as trash } from '@/forms-charts/icons/phosphor/trash';
import { regular as upload } from '@/forms-charts/icons/phosphor/upload-simple';
import { useTranslations } from '@/localisation/context';
import { ProgressBar } from '@/ui/bars/ProgressBar';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  DOC_BUTTON: 'document_button',
  BROWSE_CONTAINER: 'browse_container',
  UPLOADING_CONTAINER: 'uploading_container',
  UPLOADED_CONTAINER: 'uploaded_container',
});

const File = createIcon(file, phosphor);
const Trash = createIcon(trash, phosphor);
const Upload = createIcon(upload, phosphor);

interface FileUploadButtonProps {
  status?: 'browse' | 'uploading' | 'uploaded';
  /** "outlined" for a document that isn't required. */
  buttonVariant?: 'contained' | 'outlined';
  browseText?: string;
  disabled?: boolean;
  /** Chooses a file, or shows the one that is there. */
  onBtnPress?: () => void;
  uploadingText?: string;
  /** From 0 to 1. */
  progress?: number;
  onUploadCancel?: () => void;
  fileNameText?: string;
  flieSizeText?: string;
  showDeleteBtn?: boolean;
  onDelete?: () => void;
}

/** The place of one document in a form. The caller says how far it has come. */
export function ZUIFileUploadButton({
  status = 'browse',
  buttonVariant = 'contained',
  browseText,
  disabled = false,
  onBtnPress,
  uploadingText,
  progress = 0,
  onUploadCancel,
  fileNameText,
  flieSizeText,
  showDeleteBtn = false,
  onDelete,
}: FileUploadButtonProps) {
  const { general, kit } = useTranslations();
  const styles = useStyles();
  const box = [styles.uploadButton, buttonVariant === 'outlined' && styles.outlined];

  if (status === 'uploading') {
    const text = uploadingText ?? general.uploading_text;
    return (
      <View testID={testIds.UPLOADING_CONTAINER} style={styles.brandContainer}>
        <View style={[box, styles.uploadingButton]}>
          <ZUITextView variant="Caption1-Semi" color="primaryOnContainer" style={styles.uploadText}>
            {text}
          </ZUITextView>
          <View style={styles.bar}>
            <ProgressBar aria-label={text} progress={progress} />
          </View>
        </View>
        <SquareButton
          label={kit.stop_upload_cta}
          icon={Cancel}
          size={12}
          onPress={onUploadCancel}
        />
      </View>
    );
  }

  const isUploaded = status === 'uploaded';
  const isDisabled = disabled && !isUploaded;
  const color = isDisabled ? 'neutralNeutral' : 'primaryOnContainer';
  return (
    <View
      testID={isUploaded ? testIds.UPLOADED_CONTAINER : testIds.BROWSE_CONTAINER}
      style={styles.brandContainer}
    >
      <ZUITouchableRipple
        role="button"
        aria-label={undefined}
        testID={testIds.DOC_BUTTON}
        disabled={isDisabled}
        style={[box, isDisabled && styles.disabled]}
        onPress={onBtnPress}
      >
        <ZUIIcon source={isUploaded ? File : Upload} size={20} color={color} />
        {isUploaded ? (
          <View style={styles.texts}>
            <ZUITextView
              variant="Caption1-Semi"
              color={color}
              numberOfLines={1}
              ellipsizeMode="middle"
            >
              {fileNameText}
            </ZUITextView>
            <ZUITextView variant="Caption2-Reg" color="B03">
              {flieSizeText}
            </ZUITextView>
          </View>
        ) : (
          <ZUITextView variant="Sub3-Semi" color={color} numberOfLines={1}>
            {browseText ?? general.upload_cta}
          </ZUITextView>
        )}
      </ZUITouchableRipple>
      {isUploaded && showDeleteBtn && (
        <SquareButton label={kit.delete_file_cta} icon={Trash} onPress={onDelete} />
      )}
    </View>
  );
}

interface SquareButtonProps {
  label: string;
  icon: IconSource;
  size?: number;
  onPress?: () => void;
}

function SquareButton({ label, icon, size = 16, onPress }: SquareButtonProps) {
  const styles = useStyles();
  return (
    <ZUIIconButton
      aria-label={label}
      icon={icon}
      size={size}
      iconColor="neutralOnContainer"
      style={styles.deleteIcon}
      onPress={onPress}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  brandContainer: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  uploadButton: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    minHeight: 40,
    paddingHorizontal: spacing.s2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.primaryOutline,
    backgroundColor: colors.primaryContainerHigh,
  },
  outlined: { backgroundColor: colors.W02 },
  disabled: {
    borderColor: colors.neutralOutlineVariant,
    backgroundColor: colors.neutralContainerHigh,
  },
  uploadingButton: { flexDirection: 'column', alignItems: 'stretch', gap: 0 },
  uploadText: { marginBottom: spacing.s1 },
  bar: { flexDirection: 'row' },
  texts: { flexGrow: 1, flexShrink: 1, paddingVertical: 2 },
  deleteIcon: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.neutralOutlineVariant,
    backgroundColor: colors.neutralContainer,
  },
}));
