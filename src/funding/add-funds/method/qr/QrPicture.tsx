import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppImage } from '@/ui/images/AppImage';
import { useTheme } from '@/ui/theme/useTheme';

import type { PaymentQr } from './usePaymentQr';

export const testIds = {
  CONTAINER: 'container',
  LOADER: 'loader',
  QR_CODE: 'qr_code',
  DOWNLOAD_ICON: 'download_icon',
  AI_PRTF_DATA: 'ai_portfolio_data',
  MINIMUMUM_AMOUNT: 'minimum_amount_text',
  CUTOFF_DATA: 'cutoff_date',
};

interface QrPictureProps {
  qr: PaymentQr;
  size: number;
  showLoader?: boolean;
}

export function QrPicture({ qr: { image, isReady }, size, showLoader = true }: QrPictureProps) {
  const { colors } = useTheme();
  const { dynamic_qr_code_component: texts, splash_screen } = useTranslations();
  return (
    <View style={[styles.box, { width: size }]}>
      {image.source && (
        <AppImage
          {...image}
          alt={texts.picture_label}
          contentFit="contain"
          testID={testIds.QR_CODE}
          style={[styles.picture, !isReady && styles.unseen]}
        />
      )}
      {!isReady && showLoader && (
        <ActivityIndicator
          aria-label={splash_screen.loading_text}
          color={colors.B07}
          testID={testIds.LOADER}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', aspectRatio: 1, alignSelf: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  unseen: { opacity: 0 },
});
