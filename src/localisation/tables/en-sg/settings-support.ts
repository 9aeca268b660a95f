/** Contact, research, learning and feedback. */
export const settingsSupport = {
  learn_screen: { title_text: 'Learn' },
  brand_refresh: {
    contact_us_screen: {
      research_card: {
        title_text: 'Research',
        description_text: 'What we think of the markets',
        cta: 'Read our research',
      },
    },
  },
};
