import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { BulletPoints } from '@/forms-charts/form/adapters/BulletPoints';
import { SelectInput } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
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
      <BulletPoints
        points={[texts.upload_file_help_text, ...hints]}
        color={colors.N[14]}
        gap={spacing.xxxs}
        style={{ marginBottom: spacing.s }}
        renderText={(hint) => (
          <AppText variant="caption1" color={colors.N[14]}>
            {hint}
          </AppText>
        )}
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
