/*
 * Shows a bottom sheet with the sources of a document and fetches from the one chosen. A photo is
 * taken or picked here and handed to `onSelect` unchecked, a cancelled pick included; for a file,
 * `onSelect` is called with nothing and opening the picker is left to the owner. A refused camera
 * leads to `showPermissionError` and `onDismiss` instead. Whether the sheet is visible is up to
 * the owner.
 */
import { Fragment, useSyncExternalStore } from 'react';
import { Platform, View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';
import type { PhotoOptions, PhotoPickResult } from '@/platform/pickers';
import { toasts } from '@/ui/feedback/toastQueue';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { cameraLaunch, checkCameraPermission, imageGalleryLaunch } from './photoSources';
import { CameraIcon, DocumentIcon, GalleryIcon } from './sourceIcons';

/**
 * `as const` keeps the keys and titles as literal types: `OptionKey` is derived from them, and
 * `texts[title]` is checked against the translations.
 */
const OPTIONS = [
  { key: 'takePhoto', Icon: CameraIcon, title: 'take_photo_text' },
  { key: 'uploadPhoto', Icon: GalleryIcon, title: 'choose_photo_text' },
  { key: 'uploadFile', Icon: DocumentIcon, title: 'choose_file_text' },
] as const;
type OptionKey = (typeof OPTIONS)[number]['key'];
const PHOTO_OPTIONS = OPTIONS.filter(({ key }) => key !== 'uploadFile');

export interface SelectDocumentUploadProps {
  visible: boolean;
  onDismiss: () => void;
  /** With what the camera or the gallery brought; with nothing when the document picker is to open. */
  onSelect?: (result?: PhotoPickResult) => unknown;
  showPermissionError?: () => void;
  docTheme?: DocTheme;
  /** "brand" gives the icons the colour of links. */
  variant?: 'brand';
  /** For a photo of somebody: what the sheet is called. It has no document picker. */
  photoTitle?: string;
  imageSelectionLimit?: number;
  cameraOptions?: PhotoOptions;
  imageLibraryOptions?: PhotoOptions;
}

/** Where a document comes from. It stays open after a choice, until its owner closes it. */
export function SelectDocumentUpload({
  visible,
  onDismiss,
  onSelect,
  showPermissionError,
  docTheme = 'light',
  variant,
  photoTitle,
  imageSelectionLimit = 1,
  cameraOptions,
  imageLibraryOptions,
}: SelectDocumentUploadProps) {
  const { upload_document_screen: texts } = useTranslations();
  const styles = useStyles();
  // Subscribes to the toasts, so the sheet renders again with the other padding as soon as one
  // appears or goes.
  const isTold = useSyncExternalStore(toasts.subscribe, toasts.getShown) !== undefined;

  async function switchToFunction(key: OptionKey) {
    if (key === 'uploadFile') return void onSelect?.();
    if (key === 'uploadPhoto') {
      // The limit goes in as an argument of its own and wins over a `selectionLimit` in
      // `imageLibraryOptions`.
      const photos = await imageGalleryLaunch(imageSelectionLimit, imageLibraryOptions);
      return void onSelect?.(photos);
    }
    // Has to come before the launch. For "undecided" neither branch below runs: the sheet stays
    // open, and the customer can tap the camera again.
    const permission = await checkCameraPermission();
    if (permission === 'granted') {
      const photo = await cameraLaunch(cameraOptions);
      onSelect?.(photo);
    } else if (permission === 'refused') {
      showPermissionError?.();
      // A refusal is the one outcome that closes the sheet from in here, as the question about the
      // settings takes its place.
      onDismiss();
    }
  }

  return (
    <ThemeScope isDark={docTheme === 'dark'}>
      <ZUIBottomSheetModal
        isVisible={visible}
        title={photoTitle ?? texts.source_title_text}
        style={isTold ? styles.aboveToast : styles.sheet}
        onDismiss={onDismiss}
      >
        <Options
          isBrand={variant === 'brand'}
          options={photoTitle ? PHOTO_OPTIONS : OPTIONS}
          onChoose={switchToFunction}
        />
      </ZUIBottomSheetModal>
    </ThemeScope>
  );
}

/**
 * Being a component of its own, it calls `useTheme` below the `ThemeScope`. Called in
 * `SelectDocumentUpload`, the hook would run outside that scope, and `docTheme` wouldn't reach the
 * colours of the rows.
 */
function Options({
  isBrand,
  options,
  onChoose,
}: {
  isBrand: boolean;
  options: readonly (typeof OPTIONS)[number][];
  onChoose: (key: OptionKey) => unknown;
}) {
  const { upload_document_screen: texts } = useTranslations();
  const { colors, spacing: steps } = useTheme();
  return options.map(({ key, Icon, title }, index) => (
    <Fragment key={key}>
      {index > 0 && <ZUIDivider />}
      <AnimatedRipple
        role="button"
        aria-label={texts[title]}
        showRipple={Platform.OS === 'ios'}
        scaleOnPress={false}
        style={{ minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: steps.s4 }}
        onPress={() => onChoose(key)}
      >
        <View style={{ width: 24, alignItems: 'center' }}>
          <Icon color={isBrand ? colors.B07 : colors.B01} />
        </View>
        <AppText variant="subtitle2" color={colors.B01} style={{ flex: 1 }}>
          {texts[title]}
        </AppText>
        <CaretRight width={12} color={colors.B03} />
      </AnimatedRipple>
    </Fragment>
  ));
}

/**
 * This hook runs outside the `ThemeScope`, which does no harm as long as the styles hold lengths
 * and no colours.
 */
const useStyles = makeStyles(({ growLength }) => ({
  sheet: { paddingBottom: spacing.xxxxl },
  // A refused file leaves the sheet open: what is said about it may not cover the way to another one.
  aboveToast: { paddingBottom: 100 + growLength(96) },
}));
