import type { content as singapore } from '@/localisation/tables/en-sg/content';
import type { Changes } from '@/localisation/tables/texts';

export const content = {
  advisor_intro_component: {
    whatsapp_cta: '以 WhatsApp 聯絡',
    happy_to_help_text: '如有任何疑問，樂意為你解答',
  },
  knowledge_screen: { title: '學習', guide_text: '本指南內容', next_caption: '下一篇' },
  market_commentary_section: { caption: '市場評論' },
  financial_expert_screen: { screen_caption: '諮詢理財顧問' },
  try_again_popup: {
    text: '抱歉，我們未能處理你的要求',
    try_again_cta: '再試一次',
    cancel_cta: '取消',
  },
  faq: { faqTitle: '常見問題' },
  content_status: {
    in_progress: '進行中',
    read: '已讀',
    watched: '已觀看',
    playing_now: '正在播放',
  },
  template_page: {
    save_picture_cta: '儲存圖片',
    picture_saved_text: '已儲存圖片',
    explain_cta: '關於{{label}}',
  },
  web_page: { open_outside_cta: '在新分頁開啟', page_label: '網頁', video_label: '影片' },
  talkToFinancialExpert: {
    talkToFinancialExpert: '諮詢理財顧問',
    scheduleCall: '預約通話',
    pickDate: '選擇日期',
    preferredTime: '希望接聽的時間',
    letUsKnowYourQuery: '請於下方寫下你的問題：',
    weDoOurResearch: '我們會先了解你的問題，再致電給你。',
    writeYourQuery: '輸入你想查詢的問題……',
    callMeBack: '請致電給我',
    talkToExpertRouteTitle: 'TalkToFinancialExpert',
  },
  at: { research_screen: { header_caption: '研究分析' } },
} satisfies Changes<typeof singapore>;
