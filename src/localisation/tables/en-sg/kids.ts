/**
 * Holds the English texts about investing for a child, grouped by area and then by screen or card.
 * TRANSLATIONS in the index is merged without this table. The edit label keeps its childName
 * placeholder as plain text, so whoever shows it must supply the name.
 */
export const kids = {
  brand_refresh: {
    menu_screen: {
      menu_items: { family: { caption: 'Family', description: 'Your children’s details' } },
    },
  },
  kids_portfolio: {
    add_child_screen: { remove_pic_cta: 'Remove', uploading_text: 'Uploading the photo' },
    manage_family_screen: { edit_child_label: 'Edit {{childName}}' },
    tag_child_screen: {
      choose_child_cta: 'Choose a child',
      change_child_label: 'Choose another child',
      own_goal_label: 'What is it for?',
    },
  },
  ovra_kids: {
    catalogue_card: {
      title: 'For your child',
      description: 'Put money aside for school, a first home or anything else',
    },
    intro: { next_page_label: 'Next page' },
    select_portfolio: {
      header_title: 'A head start for your child',
      looking_for_text: 'Looking for something else?',
      view_all_cta: 'View all portfolios',
    },
  },
};
