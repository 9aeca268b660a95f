/*
 * Draws the upload box in one of three forms, chosen by `uploadState`: a button that opens the
 * choice of sources, a progress bar that can be stopped, or the finished file with preview and
 * deletion. The box keeps no file itself; what the user does goes out through callbacks, and the
 * next state comes back in through props. The theme's colours and the shared frame are worked out
 * once and passed down to whichever form is shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { COUNTRIES } from '@/constants/countries';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as upload } from '@/forms-charts/icons/phosphor/upload-simple';
import { useLocale, useTranslations } from '@/localisation/context';
import { SelectDocumentUpload } from '@/shared/documents/SelectDocumentUpload';
import { DocumentIcon } from '@/shared/documents/sourceIcons';
import { getSizeText, UPLOAD_STATES, type UploadBoxProps } from '@/shared/documents/uploadBox';
import { useOptionSheet } from '@/shared/documents/useOptionSheet';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

import { CameraPermissionErrorPopup } from './CameraPermissionErrorPopup';
import { ConfirmPopup } from './ConfirmPopup';
import { uploadThemes } from './uploadThemes';

export interface UploadWidgetProps extends UploadBoxProps {
  style?: StyleProp<ViewStyle>;
}

interface StateProps extends UploadWidgetProps {
  look: (typeof uploadThemes)['light'];
}

const Upload = createIcon(upload, phosphor);
/**
 * Widens the touch area of the cross without moving anything. The icon's 12 and twice the padding
 * of 6 make 24 across, and 10 and 12 more make 46. The left reach stays within the box's gap of
 * 12, so it doesn't overlap the press area beside it.
 */
const REACH = { left: 10, top: 10, bottom: 10, right: 12 };

/** The box of one document in the older design. */
export default function UploadWidget({ uploadState, style, ...props }: UploadWidgetProps) {
  const look = uploadThemes[props.docTheme ?? 'light'];
  // The caller's `style` follows the frame and so overrides it, but what a state adds after this
  // array, such as the solid border, overrides the caller.
  const box = [styles.box, { backgroundColor: look.background, borderColor: look.border }, style];
  if (uploadState === UPLOAD_STATES.UPLOADING)
    return <Uploading {...props} look={look} style={box} />;
  if (uploadState === UPLOAD_STATES.UPLOADED)
    return <Uploaded {...props} look={look} style={box} />;
  // Also the fallback for a state that is undefined or is neither of the two above.
  return <Browse {...props} look={look} style={box} />;
}

/**
 * One hook supplies the opener, the sheet of sources and the popup about camera permission, so a
 * press, the sheet and a refusal work on the same state. An empty `browseText` stays empty, since
 * only null or undefined falls back to the general text.
 */
function Browse({ look, style, browseText, disabled, docTheme, onSelect }: StateProps) {
  const { general } = useTranslations();
  const { open, sheet, permissionPopup } = useOptionSheet();
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={disabled}
        style={[style, styles.centred]}
        onPress={open}
      >
        <Upload width={20} color={look.accent} />
        <AppText variant="button1" color={look.accent}>
          {browseText ?? general.browse_to_upload_cta}
        </AppText>
      </AnimatedRipple>
      <SelectDocumentUpload {...sheet} docTheme={docTheme} onSelect={onSelect} />
      <CameraPermissionErrorPopup {...permissionPopup} docTheme={docTheme} />
    </>
  );
}

function Uploading({ look, style, progress = 0, abortUploading }: StateProps) {
  const { general, kit, upload_document_screen: texts } = useTranslations();
  // Only the wording of the two buttons depends on the country; the question and what the buttons
  // do are the same.
  const isHongKong = useLocale().appCountry === COUNTRIES.HK;
  const { colors } = useTheme();
  // Asking doesn't pause the upload. If it finishes meanwhile, `Uploaded` replaces this component
  // and the question disappears with it.
  const [isAsking, ask, close] = useBooleanState();
  // `progress` is a fraction: 0.456 becomes 46, which the text, the accessibility value and the
  // bar's width all share.
  const percent = Math.round(progress * 100);
  // The bar glides to each new width, while the text beside it changes at once.
  const filled = useAnimatedStyle(() => ({ width: withTiming(`${percent}%` as const) }));
  // The bar's track is the accent colour with `40` appended as hexadecimal alpha, 64 of 255 or
  // about a quarter, so `accent` has to be a six-digit hex colour.
  return (
    <View style={style}>
      <View
        accessible
        role="progressbar"
        aria-label={general.uploading_text}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        style={styles.rest}
      >
        <View style={styles.ends}>
          <AppText variant="caption1" color={look.text}>
            {general.uploading_text}
          </AppText>
          <AppText variant="caption1" color={look.text}>
            {`${percent}%`}
          </AppText>
        </View>
        <View style={[styles.bar, { backgroundColor: `${look.accent}40` }]}>
          <Animated.View style={[styles.bar, { backgroundColor: look.accent }, filled]} />
        </View>
      </View>
      <Cross label={kit.stop_upload_cta} color={look.quietText} onPress={ask} />
      <ConfirmPopup
        modalVisible={isAsking}
        submitText={isHongKong ? general.stop_cta : texts.proceed_cta}
        onSubmit={() => {
          // Without an abort callback, confirming just closes the question.
          abortUploading?.();
          close();
        }}
        dismissText={isHongKong ? general.close_cta : general.dismiss_cta}
        onDismiss={close}
      >
        <AppText variant="body2" color={colors.B01}>
          {texts.cancel_uploading_text}
        </AppText>
      </ConfirmPopup>
    </View>
  );
}

/**
 * `readonly` takes away the cross but leaves the preview, so a file that can't be deleted can
 * still be opened.
 */
function Uploaded({ look, style, fileName, fileSize, readonly, onPreview, onDelete }: StateProps) {
  const { kit } = useTranslations();
  return (
    <View style={[style, styles.solid]}>
      <DocumentIcon color={look.accent} />
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        scaleOnPress={false}
        style={styles.rest}
        onPress={onPreview}
      >
        <AppText variant="body2" color={look.text} numberOfLines={1}>
          {fileName}
        </AppText>
        <AppText variant="headline6" color={look.quietText}>
          {getSizeText(fileSize)}
        </AppText>
      </AnimatedRipple>
      {!readonly && <Cross label={kit.delete_file_cta} color={look.quietText} onPress={onDelete} />}
    </View>
  );
}

function Cross({ label, color, onPress }: { label: string; color: string; onPress?: () => void }) {
  return (
    <AnimatedRipple
      role="button"
      aria-label={label}
      hitSlop={REACH}
      style={styles.cross}
      onPress={onPress}
    >
      <Cancel width={12} color={color} />
    </AnimatedRipple>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
  },
  solid: { borderStyle: 'solid' },
  centred: { justifyContent: 'center' },
  rest: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
  bar: { height: 4, borderRadius: 2 },
  cross: { padding: 6 },
});
