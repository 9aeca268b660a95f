import { View } from 'react-native';

import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { ChosenPortfolioCard } from './ChosenPortfolioCard';

export function FirstTransfer() {
  const page = usePageStyles();
  const texts = useTranslations().first_transfer_plan_screen;
  return (
    <View style={page.content}>
      <View style={page.group}>
        <ZUITextView role="heading" variant="Sub2-Semi">
          {texts.title_text}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.description_text}
        </ZUITextView>
      </View>
      <ChosenPortfolioCard />
    </View>
  );
}
