import type { goals as singapore } from '@/localisation/tables/en-sg/goals';
import type { Changes } from '@/localisation/tables/texts';

export const goals = {
  at: {
    goals_screen: {
      overview_tab: '概覽',
      investments_tab: '投資',
      add_investments_cta: '加入投資',
      add_new_cta: '買入新投資，然後連結',
      manage_goal_text: '管理目標',
      no_goal_description: '訂立目標，了解如何達成，並跟進進度。',
      nothing_held_text: '你尚未持有任何投資',
      nothing_held_description: '尋找適合你目標年期的投資。',
      explore_cta: '探索投資',
      not_offered_text: '你暫時未能使用目標功能',
      not_offered_description: '不妨先看看其他投資選擇。',
    },
    goal_based_investing: {
      progress_text: '目標進度',
      goal_progress_text: '你的進度',
      tracking_texts: {
        ON_TRACK: '你正按計劃邁向目標。',
        INTERMEDIATE: '距離目標不遠，再多投資一點便可如期達成。',
        OFF_TRACK: '按目前的計劃，未能達成目標。',
      },
      reached_text: '你已達成目標。',
      past_value_text: '過往價值',
      review_goal_cta: '檢視目標',
      name_label: '目標名稱',
      name_error: '請為目標命名',
      rate_text: '每年 {{value}}%',
      advanced_options: {
        title: '進階選項',
        labels: { expectedReturn: '預期回報', inflationRate: '通脹' },
        save_cta: '儲存',
        set_default_cta: '回復預設',
      },
      off_track_modal: {
        out_of_reach_description: '請嘗試降低目標金額、延長年期或增加投資。',
        create_anyway_cta: '仍要建立',
        save_anyway_cta: '仍要儲存',
      },
      summary_screen: {
        on_track_text: '此計劃可助你達成目標。',
        disclaimer_title: '請注意',
        back_cta: '更改計劃',
      },
      success_screen: {
        saved_title: '已儲存目標',
        smart_baskets_cta: '投資籃子',
        other_assets_cta: '投資其他資產',
      },
    },
  },
} satisfies Changes<typeof singapore>;
