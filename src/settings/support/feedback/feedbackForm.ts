import { object, string } from 'yup';

import type { FieldConfig } from '@/forms-charts/form/FastField';
import { requiredValidation } from '@/forms-charts/form/validators';
import type { Translations } from '@/localisation/strings';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { ACT_FEEDBACK_EVENTS } from '@/settings/event-tables/feedbackEvents';
import type { Theme } from '@/ui/theme/useTheme';

import { FeedbackFileUpload } from './FeedbackFileUpload';

const TOPICS = ['BUG_REPORT', 'FEATURE_ENHANCEMENT', 'NEW_IDEA'] as const;

export interface FeedbackValues {
  topic?: (typeof TOPICS)[number];
  feedback: string;
  /** One at most. */
  imageUrls: string[];
}

type Texts = Translations['brand_refresh']['feedback_modal']['form_fields'];
type Events = Pick<
  typeof ACT_FEEDBACK_EVENTS,
  'feedbackChooseTopic' | 'feedbackTextAreaClick' | 'feedbackSelectImage' | 'feedbackImageUploaded'
>;

export const getFields = (texts: Texts, events: Events, { spacing }: Theme): FieldConfig[] => [
  {
    name: 'topic',
    component: 'zuiSelect',
    label: texts.topic_text.label_text,
    placeholder: texts.topic_text.placeholder_text,
    menuItems: TOPICS.map((value, index) => ({ value, label: texts.topic_text.options[index] })),
    showAnimation: false,
    showLabel: true,
    onSelect: (topic: string) => logAnalytics(events.feedbackChooseTopic(topic)),
  },
  {
    name: 'feedback',
    component: 'textZUI',
    label: texts.feedback_text,
    placeholder: texts.feedback_placeholder_text,
    multiline: true,
    showAnimation: false,
    textAlignVertical: 'top',
    containerStyle: { marginTop: spacing.s6 },
    // It grows with the text, then scrolls.
    inputStyle: { minHeight: 96, maxHeight: 150 },
    onTouchStart: () => logAnalytics(events.feedbackTextAreaClick()),
  },
  {
    name: 'imageUrls',
    component: FeedbackFileUpload,
    wrapperViewProps: { style: { marginTop: spacing.s6 } },
    onSelectFileCb: () => logAnalytics(events.feedbackSelectImage()),
    onSuccessCb: () => logAnalytics(events.feedbackImageUploaded()),
  },
];

export const getValidations = (texts: Texts) =>
  object({
    topic: requiredValidation('string', texts.required_topic_text),
    feedback: string()
      .trim()
      .required(texts.required_text)
      .min(4, texts.min_required_text)
      .max(1000, texts.max_required_text),
  });
