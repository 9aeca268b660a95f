import type { goalsKids as singapore } from '@/localisation/tables/en-sg/goals-kids';
import type { Changes } from '@/localisation/tables/texts';

export const goalsKids = {
  kids_portfolio: {
    add_child_screen: {
      back_modal_heading: '離開此頁？',
      back_modal_message: '你的更改可能不會儲存。仍要離開嗎？',
      page_title: '新增子女',
      page_title_edit: '編輯子女資料',
      add_pic_cta: '新增子女照片',
      edit_pic_cta: '更改子女照片',
      name_input_cta: '*子女姓名',
      name_placeholder_text: '你平日怎樣稱呼小寶貝？',
      date_input_cta: '子女出生日期',
      date_input_placeholder_text: '選擇日期',
      add_child_cta: '新增',
      save_cta: '儲存',
      success_modal_title: '已新增子女',
      success_modal_message: '你現在可將投資組合連結至子女',
      edit_success_title: '已儲存',
      edit_success_message: '已更新子女資料',
      error_modal_message: '請再試一次',
      child_delete_title: '已移除',
      child_delete_message: '已刪除子女資料',
    },
    tag_child_screen: {
      page_title: '將投資組合連結至子女',
      reason_title: '此投資組合用作子女的',
      notice_text:
        '請注意，這並非信託或聯名賬戶。投資組合是否合適，是根據你而非子女的個人狀況評估。',
      more_details_cta: '更多詳情',
      learn_more_cta: '了解更多',
      save_cta: '儲存',
      modal_title: '注意事項',
      modal_text:
        '將投資組合連結至子女，並不會設立信託賬戶，亦不代表你以信託形式為子女持有該投資組合。<br/><br/>這並非聯名賬戶或聯名投資組合。<br/><br/>你仍是唯一的實益擁有人，你的投資組合絕不會轉移至子女名下。<br/><Bold>投資組合是否合適，只會根據你的個人狀況評估。</Bold>',
      selected_placeholder: '第一支結他',
      untag_text: '取消與子女的連結',
      untag_modal: {
        modal_title: '取消投資組合與子女的連結？',
        modal_body:
          '取消連結後，此投資組合會以一般投資組合的形式保留在你的主頁。此操作不會刪除投資組合。',
        untag_cta: '取消連結',
        back_cta: '返回',
      },
      other_text: '其他',
      notification: {
        untag_success_title: '完成',
        untag_success_message: '已取消投資組合與子女的連結',
      },
    },
    reason_config_text: {
      education_text: '教育經費',
      monthly_allowance_text: '每月零用錢',
      first_house_text: '首次置業',
      others_text: '其他用途',
    },
    go_back_modal: { cancel_cta: '否', leave_page_cta: '是' },
    kids_portfolio_success_screen: {
      header_text: '歡迎小小投資者\n加入！',
      secondary_text: '{{childName}} 的投資組合已正式設立。繼續投資，與小寶貝一同成長！',
      tertiary_text:
        '<normal>如欲查看或編輯此投資組合，請前往</normal><italic>全權管理組合。</italic>',
      add_funds_cta: '存入資金',
      managed_portfolios: '全權管理組合',
      view_portfolios: '查看投資組合',
    },
    manage_family_screen: {
      screen_header_caption: '管理家庭成員',
      add_child_cta: '+ 新增子女',
      add_another_child_cta: '+ 新增另一名子女',
      empty_desc_text: '子女的投資旅程，由此起步！',
      select_cta: '選擇',
    },
    confirm_delete_modal: {
      modal_header_text: '從賬戶移除子女',
      untagged_kid_desc_header_text: '子女的資料將會刪除。',
      untagged_kid_desc_body_text: '你確定要從賬戶移除 {{childName}} 嗎？',
      tagged_kid_desc_text: '以下投資組合將取消與子女的連結。此操作不會刪除投資組合。',
      tagged_kid_bottom_text: '要繼續嗎？',
      back_cta: '返回',
      remove_cta: '移除',
    },
  },
  ovra_kids: {
    intro: {
      first: {
        title: '為子女投資',
        description: '及早開始，讓時間為你增值。',
      },
      second: {
        title: '選擇用途',
        description: '升學、首次置業或其他目標。',
      },
      third: {
        title: '由你全權掌握',
        description: '何時將資金交給子女，由你決定。',
        note: '投資組合並非以信託形式為子女持有。',
      },
      fourth: {
        title: '見證成長',
        description: '在同一處查看子女的所有投資組合。',
      },
      start_cta: '開始',
    },
    select_portfolio: {
      select_portfolio_cta: '選擇投資組合',
      description_text: '為子女選擇新的投資組合。',
      existing_portfolio_cta: '連結現有投資組合',
    },
  },
  at: {
    select_goals_screen: {
      header: '目標',
      title: '你為甚麼而投資？',
      subtitle: '我們會助你達成目標。',
      bottom_text: '你可隨時更改目標。',
      button_text: '下一步',
    },
    goals_screen: {
      title_text: '目標',
      articles_caption: '實用資訊',
      linked_investments_caption: '已連結的投資',
      nothing_linked_text: '尚未連結任何投資',
      link_assets_cta: '連結投資',
      link_existing_cta: '連結你持有的投資',
      unlink_cta: '取消連結',
      edit_goal_cta: '編輯目標',
      delete_goal_cta: '刪除目標',
      delete_confirm_text: '刪除此目標？你的投資會保留在賬戶內。',
      yes_cta: '刪除',
      no_cta: '保留',
      update_investment_popup: {
        link_existing_text: '將投資連結至目標',
        unlink_existing_text: '取消投資與目標的連結',
        asset_qty_list_header_text: '資產 | 價格',
        value_list_header_text: '價值 | 數量',
        cancel_cta: '取消',
        save_cta: '儲存',
      },
    },
    recurring_buy_card: {
      new_title: '定期買入',
      manage_auto_invest_text: '定期投資固定金額',
    },
    goal_based_investing: {
      monthly_progress_text: '本月進度',
      invest_more_cta: '增加投資',
      saved_so_far_caption_text: '至今已投資',
      first_investment_title: '作出首次投資',
      first_investment_description: '選擇投資項目，並連結至你的目標。',
      target_text: '目標金額',
      horizon_text: '目標日期',
      monthly_text: '每月投資',
      create_goal_title: '為目標而投資？',
      create_goal_cta: '建立目標',
      projection_text: '預計價值',
      cards: {
        goal: {
          title: '目標金額',
          adjust_for_inflation_text: '計入通脹',
          inflation_tooltip_text:
            '物價會隨時間上升。我們會將目標金額每年調高 {{value}}%，以追上通脹。',
        },
        horizon: {
          title: '年期',
          description: '你希望何時達成目標？',
          quick_tip_caption: '小貼士',
          year_text: '{{value}} 年',
          years_text: '{{value}} 年',
        },
        monthly_investment: {
          title: '每月投資',
          description: '你每月可投資多少？',
          first_investment_caption: '首次投資',
          suggested_investment_text: '建議金額：{{value}}',
          optional_text: '選填',
        },
      },
      amount_range_error: '請輸入 {{min}} 至 {{max}} 之間的金額',
      next_cta: '下一步',
      off_track_modal: {
        title: '距離目標尚差一點',
        description: '更改以下其中一項，便可如期達成：',
        amount_option_text: '將目標金額改為 {{value}}',
        horizon_option_text: '將年期改為 {{value}}',
        monthly_option_text: '每月投資 {{value}}',
      },
      summary_screen: {
        create_cta: '建立目標',
        save_cta: '儲存目標',
        disclaimer_text: '預測僅為估算，實際回報可能有所不同。',
      },
      success_screen: {
        title: '已建立目標',
        description: '將投資連結至「{{name}}」後，便會計入目標進度。',
      },
    },
    info_modal: {
      goal_monthly_progress: {
        caption: '本月進度',
        description: '本月你在與目標連結的項目中已投資的金額。',
      },
    },
  },
} satisfies Changes<typeof singapore>;
