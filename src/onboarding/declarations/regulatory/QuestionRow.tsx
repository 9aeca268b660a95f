import { useRef } from 'react';
import { View } from 'react-native';

import { FastField } from '@/forms-charts/form/FastField';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { DetailField, Question } from './RegulatoryInfoFormConfig';
import { TooltipModalBody } from './RegulatoryInfoTooltipModalBody';

type OnDetailFocus = (name: string, box: View | null) => void;

interface QuestionRowProps {
  question: Question;
  showDivider: boolean;
  onDetailFocus: OnDetailFocus;
}

/** A question with its two answers, and after a yes the box for the details. */
export function QuestionRow({ question, showDivider, onDetailFocus }: QuestionRowProps) {
  const { name, label, testID, bulletPoints, tooltipContent, tooltipEvent, subFields } = question;
  const texts = useTranslations().regulatory_information_screen.regulatory_info_questions;
  const { values } = useFormContext();
  return (
    <View testID={name}>
      <FastField
        name={name}
        component="btnRadio"
        label={label}
        testID={addPrefixToID(testID)}
        options={[
          { label: texts.yes_text, value: true },
          { label: texts.no_text, value: false },
        ]}
        bulletPoints={bulletPoints}
        showDivider={showDivider}
        showTooltip={Boolean(tooltipContent)}
        tooltipCaption={texts.more_info_caption}
        tooltipModalBody={tooltipContent && <TooltipModalBody tooltipContent={tooltipContent} />}
        onTooltipPress={() => tooltipEvent && logAnalytics(tooltipEvent)}
      />
      {values[name] === true &&
        subFields.map((field) => <DetailBox key={field.name} {...field} onFocus={onDetailFocus} />)}
    </View>
  );
}

function DetailBox({ name, description, onFocus }: DetailField & { onFocus: OnDetailFocus }) {
  const texts = useTranslations().regulatory_information_screen.regulatory_info_questions;
  const styles = useStyles();
  const box = useRef<View>(null);
  return (
    <View ref={box} style={styles.detail}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {description}
      </ZUITextView>
      <FastField
        multiline
        name={name}
        component="textZUI"
        aria-label={description}
        placeholder={texts.more_details_text}
        onFocus={() => onFocus(name, box.current)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  detail: { gap: spacing.s2, paddingTop: spacing.s4 },
}));
