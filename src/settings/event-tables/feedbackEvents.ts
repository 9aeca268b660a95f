import { type EventTable, numbered } from '@/services/analytics/eventTable';

const load = (action: string, description: string) =>
  ['screen_load', action, [], description] as const;
const click = (action: string, description: string, ...labels: string[]) =>
  ['feedback_button_clicks', action, numbered(...labels), description] as const;

export const ACT_FEEDBACK_EVENTS = {
  feedbackScreenLoad: () => load('tr_feedback_page', 'Feedback page load'),
  feedbackChooseTopic: (topic = '') =>
    click('tr_choose_topic_drop_down_click', 'Feedback choose topic drop down click', topic),
  feedbackTextAreaClick: () => click('tr_your_feedback_click', 'Feedback "Your feedback" click'),
  feedbackSelectImage: () =>
    click('tr_browse_image_click', 'Feedback image "Browse to upload" click'),
  feedbackImageUploaded: () => click('tr_upload_image_click', 'Feedback image "Upload" click'),
  feedbackSubmitCtaClick: () => click('tr_submit_feedback_click', 'Feedback "Submit" click'),
  thankYouModalLoad: () => load('tr_feedback_thank_you', 'Feedback thank you screen'),
} satisfies EventTable<string>;
