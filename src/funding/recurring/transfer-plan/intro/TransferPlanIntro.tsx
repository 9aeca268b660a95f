import { useState } from 'react';
import { View } from 'react-native';

import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { useTranslations } from '@/localisation/context';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { LearnMoreSheet } from './LearnMoreSheet';
import { Stepper } from './Stepper';
import { introTestIds as testIds } from './testIds';

const STEP_COUNT = 3;

export function TransferPlanIntro() {
  const page = usePageStyles();
  const { general, setup_transfer_plan_intro_screen: texts } = useTranslations();
  const [isSheetOpen, setSheetOpen] = useState(false);
  return (
    <View style={page.content} testID={testIds.CONTAINER}>
      <View style={page.group}>
        <View style={page.row}>
          <ZUITextView role="heading" variant="Sub2-Semi" testID={testIds.TPQ_TEXT}>
            {texts.what_is_transfer_plan_text}
          </ZUITextView>
          <ToolTipButton
            aria-label={general.learn_more_cta}
            iconProps={{ size: 20 }}
            testID={testIds.LEARN_MORE}
            onPress={() => setSheetOpen(true)}
          />
        </View>
        <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.TP_DESC}>
          {texts.transfer_plan_desc}
        </ZUITextView>
      </View>
      <View style={page.card}>
        <ZUITextView role="heading" variant="Sub2-Semi" testID={testIds.TP_STEPS}>
          {texts.steps_to_create_plan_text}
        </ZUITextView>
        <View>
          {texts.transfer_plan_steps_list.slice(0, STEP_COUNT).map((step, index) => (
            <Stepper
              key={step.title_text}
              index={index}
              connected={index < STEP_COUNT - 1}
              title={step.title_text}
              description={step.description_text}
            />
          ))}
        </View>
      </View>
      <LearnMoreSheet
        entries={texts.learn_more_info_popup_list}
        isVisible={isSheetOpen}
        onDismiss={() => setSheetOpen(false)}
      />
    </View>
  );
}
