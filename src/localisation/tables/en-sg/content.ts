export const content = {
  advisor_intro_component: {
    whatsapp_cta: 'Chat on WhatsApp',
    happy_to_help_text: 'Happy to help with any question',
  },
  knowledge_screen: { title: 'Learn', guide_text: 'In this guide', next_caption: 'NEXT' },
  market_commentary_section: { caption: 'Market commentary' },
  financial_expert_screen: { screen_caption: 'TALK TO A WEALTH ADVISOR' },
  try_again_popup: {
    text: 'Oops! We were unable to process your request',
    try_again_cta: 'Try Again',
    cancel_cta: 'Cancel',
  },
  faq: { faqTitle: 'FAQs' },
  content_status: {
    in_progress: 'In progress',
    read: 'Read',
    watched: 'Watched',
    playing_now: 'Playing now',
  },
  template_page: {
    save_picture_cta: 'Save picture',
    picture_saved_text: 'Picture saved',
    explain_cta: 'About {{label}}',
  },
  web_page: { open_outside_cta: 'Open in a new tab', page_label: 'Page', video_label: 'Video' },
  talkToFinancialExpert: {
    talkToFinancialExpert: 'Talk to a financial expert',
    scheduleCall: 'Schedule a call',
    pickDate: 'Pick a date',
    preferredTime: 'Preferred time',
    letUsKnowYourQuery: 'Let us know your query below :',
    weDoOurResearch: 'We read up on your question before we call you.',
    writeYourQuery: 'Enter the questions you would like to ask...',
    callMeBack: 'Call me back',
    talkToExpertRouteTitle: 'TalkToFinancialExpert',
  },
  at: { research_screen: { header_caption: 'Research' } },
};
