import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { SelectInput } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { useFileHints } from './useFileHints';

/** The kind of identity document, below what its pictures must be like. */
export function IDtypeInput(props: ComponentProps<typeof SelectInput<string>>) {
  const { upload_document_screen: texts } = useTranslations();
  const { colors, isDark } = useTheme();
  const hints = useFileHints();
  return (
    <View style={{ marginHorizontal: spacing.l, marginTop: spacing.s, gap: spacing.xxs }}>
      <BulletList
        variant="Caption1-Reg"
        lines={[texts.upload_file_help_text, ...hints]}
        textStyle={{ color: colors.N[14] }}
        style={{ gap: spacing.xxxs, marginBottom: spacing.s }}
      />
      <AppText role="heading" variant="subtitle2" color={colors.N[15]}>
        {texts.identity_proof_text}
      </AppText>
      <SelectInput
        showLabel
        showInfo
        iconColor={isDark ? colors.B01 : getColor('B.5')}
        {...props}
      />
    </View>
  );
}
