export const content = {
  CONTENT_KNOWLEDGE: '/content/knowledge',
  CONTENT_DASHBOARD: '/content/dashboard',
  CONTENT_GUIDE: '/content/guides/{{guideId}}',
  CONTENT_GUIDE_ITEM: '/content/guides/{{guideId}}/{{itemType}}/{{itemId}}',
  CONTENT_ITEM_STATUS: '/content/status',
  CONTENT_ADVICE: '/content/advice/{{videoId}}',
  CONTENT_INSIGHTS: '/content/insights/{{videoId}}',
  CONTENT_MAGAZINE_ARTICLE: '/content/magazine',
  CONTENT_COMMENTARY: '/content/commentary',
  CONTENT_COMMENTARY_ARTICLE: '/content/commentary/{{articleId}}',
  CONTENT_WEBINAR: '/content/webinars/{{videoId}}',
} as const;
