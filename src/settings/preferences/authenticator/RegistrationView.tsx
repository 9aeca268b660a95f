import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import type Svg from 'react-native-svg';

import { Copy } from '@/forms-charts/icons/Copy';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as download } from '@/forms-charts/icons/phosphor/download-simple';
import { useTranslations } from '@/localisation/context';
import { copyText } from '@/platform/clipboard';
import { captureException } from '@/services/crashReporting';
import { savePicture } from '@/services/documents';
import { useCardStyles } from '@/settings/account/personal-details/useCardStyles';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { pictureOf, QrCode } from './QrCode';
import { secretOf } from './secretOf';
import { showNotice } from './showNotice';
import { testIds } from './testIds';

const Download = createIcon(download, phosphor);
const CODE_LENGTH = 6;

interface RegistrationViewProps {
  /** What the authenticator app reads from the QR code. */
  uri: string;
  onRegister: (previousCode: string, currentCode: string) => void;
}

export function RegistrationView({ uri, onRegister }: RegistrationViewProps) {
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const { brand_refresh, general, settings } = useTranslations();
  const texts = brand_refresh.app_security_screen;
  const [previousCode, setPreviousCode] = useState('');
  const [currentCode, setCurrentCode] = useState('');
  const qrCode = useRef<Svg>(null);
  const secret = secretOf(uri);

  const copySecret = async () => {
    const isCopied = await copyText(secret);
    if (isCopied) showNotice(texts.toasts.copied_text, 'success');
    else showNotice(settings.somethingWentWrong, 'error');
  };
  const saveToGallery = async () => {
    if (!qrCode.current) return;
    try {
      const picture = atob(await pictureOf(qrCode.current));
      const isSaved = await savePicture(
        Uint8Array.from(picture, (sign) => sign.charCodeAt(0)),
        `IMG_${Date.now()}.jpg`,
        general.android_storage_permission_title_caption,
        general.android_storage_permission_message_text,
      );
      if (isSaved) showNotice(texts.toasts.saved_to_gallery_text, 'success');
    } catch (error) {
      captureException(error);
      showNotice('Error saving QR', 'error');
    }
  };
  const codeField = {
    inputMode: 'numeric',
    autoComplete: 'off',
    maxLength: CODE_LENGTH,
  } as const;
  return (
    <View style={styles.page}>
      {texts.steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <ZUITextView
            variant="Sub3-Semi"
            color="B03"
            style={styles.number}
          >{`${index + 1}.`}</ZUITextView>
          <ZUITextView style={styles.words}>{step}</ZUITextView>
        </View>
      ))}
      <View style={[cardStyles.card, styles.code]}>
        <QrCode ref={qrCode} value={uri} label={texts.qr_code_label} />
        <ZUITextButton icon={Download} onPress={saveToGallery}>
          {texts.download_cta}
        </ZUITextButton>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
          {texts.screenshot_text}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" style={styles.centred}>
          {secret.replace(/.{4}(?=.)/g, '$& ')}
        </ZUITextView>
        <ZUITextButton icon={Copy} onPress={copySecret}>
          {texts.copy_key_cta}
        </ZUITextButton>
      </View>
      <ZUITextInput
        {...codeField}
        label={texts.labels.code_1}
        placeholder={texts.placeholders.code_1}
        value={previousCode}
        testID={testIds.CODE_1}
        onChangeText={setPreviousCode}
      />
      <ZUITextInput
        {...codeField}
        label={texts.labels.code_2}
        placeholder={texts.placeholders.code_2}
        value={currentCode}
        testID={testIds.CODE_2}
        onChangeText={setCurrentCode}
      />
      <ZUIButton
        uppercase
        disabled={!previousCode || !currentCode}
        testID={testIds.REGISTER_CTA}
        onPress={() => {
          Keyboard.dismiss();
          onRegister(previousCode, currentCode);
        }}
      >
        {texts.register_cta}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
  step: { flexDirection: 'row', gap: spacing.s2 },
  number: { minWidth: spacing.s4 },
  words: { flex: 1 },
  code: { alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
  centred: { textAlign: 'center' },
}));
