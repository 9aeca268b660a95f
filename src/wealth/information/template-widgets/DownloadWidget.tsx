/*
 * Shows a picture under a title, with a button that saves it. Pressing the button locks it, passes
 * the address of the picture to saveFile and unlocks it when that promise resolves. The outcome is
 * told by a toast: saved, failed, or the text about the storage permission.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createIcon } from '@/forms-charts/icons/createIcon';
import { useTranslations } from '@/localisation/context';
import { saveFile } from '@/services/documents';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { AppImage } from '@/ui/images/AppImage';
import { useAspectRatio } from '@/ui/images/useAspectRatio';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DownloadWidgetTestIds as ids } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

const Download = createIcon(
  'M11 2H13V12.2L16.3 8.9 17.7 10.3 12 16 6.3 10.3 7.7 8.9 11 12.2ZM2 14H4V20H20V14H22V22H2Z',
);

/** A chart or another picture, which customers can keep. */
export function DownloadWidget({ data, header, style }: TemplateWidgetProps) {
  const styles = useStyles();
  const { general, errors, template_page: texts } = useTranslations();
  // Disables the button while a file is being saved, so a second press doesn't start the same
  // download again.
  const [isSaving, setSaving] = useState(false);
  const uri = data?.imageUrl;
  const aspectRatio = useAspectRatio({ uri }, 16 / 9);
  // Without a picture there is nothing to show or save. The check has to follow the hooks above,
  // since React needs them in the same order on each render.
  if (!uri) return null;
  const save = async () => {
    setSaving(true);
    // The ending is read from the address: "chart.jpg?w=300" gives "jpg", because the word after
    // the dot must be followed by ?, # or the end. The dot in "host.com/chart.jpg" is passed over,
    // as a slash follows "com". An address without such an ending is saved as "png".
    await saveFile(
      uri,
      undefined,
      'ovra-',
      /\.(\w+)(?:[?#]|$)/.exec(uri)?.[1] ?? 'png',
      general.android_storage_permission_title_caption,
      general.android_storage_permission_message_text,
      () => ZUIToast.show(texts.picture_saved_text, { type: 'success' }),
      () => ZUIToast.show(errors.unknown_error_text, { type: 'error' }),
      () => ZUIToast.show(general.android_storage_permission_message_text, { type: 'error' }),
    );
    setSaving(false);
  };
  return (
    <View testID={ids.CONTAINER} style={[styles.widget, style]}>
      <View style={styles.header}>
        <ZUITextView
          role="heading"
          variant="Body-Bolder-Md"
          testID={ids.HEADER_TITLE}
          style={[styles.title, header?.style]}
        >
          {header?.title}
        </ZUITextView>
        <ZUIIconButton
          icon={Download}
          size={20}
          aria-label={texts.save_picture_cta}
          disabled={isSaving}
          testID={ids.DOWNLOAD_BUTTON}
          onPress={save}
        />
      </View>
      <AppImage
        source={{ uri }}
        testID={ids.IMAGE}
        accessibilityLabel={header?.title}
        contentFit="contain"
        style={{ width: '100%', aspectRatio }}
      />
    </View>
  );
}

/**
 * The flex of the title takes the free width, which keeps the button at the right edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  widget: { gap: spacing.s2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flex: 1 },
}));
