import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { SelectInput } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { useTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

/** The kind of address proof, at the head of its own section. */
export function AddressProofSelectInput(props: ComponentProps<typeof SelectInput<string>>) {
  const { upload_document_screen: texts } = useTranslations();
  const { colors } = useTheme();
  return (
    <>
      <ZUIDivider style={{ marginTop: spacing.xxxl, marginBottom: spacing.l }} />
      <View style={{ marginHorizontal: spacing.l, gap: spacing.xxs }}>
        <AppText role="heading" variant="subtitle2" color={colors.N[15]}>
          {texts.address_id_header_text}
        </AppText>
        <SelectInput iconColor={colors.B01} {...props} />
        <AppText variant="caption1" color={colors.N[14]}>
          {texts.address_id_help_text}
        </AppText>
      </View>
    </>
  );
}
