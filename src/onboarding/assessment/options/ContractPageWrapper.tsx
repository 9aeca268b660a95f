import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** The page of the options agreement. Unlike that of the onboarding it lists no documents by itself. */
export function ContractPageWrapper({ children }: { children: ReactNode }) {
  const { spacing } = useTheme();
  const texts = useTranslations().options.sign_contract_screen;
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: spacing.s4, padding: spacing.s6 }}
    >
      <ZUITextView
        upperCase
        role="heading"
        variant="ML-Wide"
        color="B01"
        style={{ textAlign: 'center' }}
      >
        {texts.title}
      </ZUITextView>
      <ZUITextView variant="Sub3-Semi" color="B01">
        {texts.agreements_caption_text}
      </ZUITextView>
      {children}
    </ScrollView>
  );
}
