import type { kids as singapore } from '@/localisation/tables/en-sg/kids';
import type { Changes } from '@/localisation/tables/texts';

export const kids = {
  brand_refresh: {
    menu_screen: {
      menu_items: { family: { caption: '家庭', description: '子女的資料' } },
    },
  },
  kids_portfolio: {
    add_child_screen: { remove_pic_cta: '移除', uploading_text: '正在上傳照片' },
    manage_family_screen: { edit_child_label: '編輯 {{childName}}' },
    tag_child_screen: {
      choose_child_cta: '選擇子女',
      change_child_label: '選擇另一名子女',
      own_goal_label: '用途是甚麼？',
    },
  },
  ovra_kids: {
    catalogue_card: {
      title: '為子女投資',
      description: '為升學、首次置業或其他目標預留資金',
    },
    intro: { next_page_label: '下一頁' },
    select_portfolio: {
      header_title: '讓子女贏在起跑線',
      looking_for_text: '想找其他選擇？',
      view_all_cta: '查看所有投資組合',
    },
  },
} satisfies Changes<typeof singapore>;
