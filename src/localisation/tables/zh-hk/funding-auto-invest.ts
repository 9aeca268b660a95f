import { RecurringBuyTypeEnum } from '@/constants/money';
import type { fundingAutoInvest as singapore } from '@/localisation/tables/en-sg/funding-auto-invest';
import type { Changes } from '@/localisation/tables/texts';

const { DAILY, WEEKLY, BIWEEKLY, MONTHLY } = RecurringBuyTypeEnum;

export const fundingAutoInvest = {
  recurring_transfer_rules: {
    recurringBuyOptions: {
      [DAILY]: '每日',
      [WEEKLY]: '每週',
      [BIWEEKLY]: '每兩週',
      [MONTHLY]: '每月',
    },
    weekdays: ['星期一', '星期二', '星期三', '星期四', '星期五'],
    short_weekdays: ['週一', '週二', '週三', '週四', '週五'],
    day_of_month_suffix: '日',
    summary_text: '{{frequency}}從 {{source}} 扣除 {{amount}}。',
    amount_errors: {
      invalid: '請輸入有效的金額',
      minimum: '金額不可少於 1',
      decimals: '金額最多可有兩個小數位',
      bankMinimum: '金額不可少於 {{minAmount}}',
      bankLimit: '你每次轉賬的付款限額為 {{maxAmountLimit}}',
    },
  },
  brand_refresh: {
    auto_invest_screen: {
      portfolio_tabs: {
        income: {
          tab: '收息',
          title: '建立穩定收入',
          text: '每月投入小額資金，逐步累積會派息的投資組合。',
        },
        growth: {
          tab: '增長',
          title: '隨全球市場增長',
          text: '持有數千間公司的股份，並定期增持。',
        },
        calculate_cta: '看看可增長至多少',
      },
      explore_section: {
        portfolios: { defensive: '防守', balanced: '平衡', growth: '增長' },
        years_text: '{{years}} 年',
        lump_sum_label: '首次投入',
        monthly_label: '每月投入',
        card_title: '{{years}} 年後你可能擁有',
        invested_label: '自動投資',
        saved_label: '不作投資',
      },
      setup_section: {
        edit_title: '更改自動投資',
        save_cta: '儲存更改',
        update_title: '更改自動投資？',
        update_text: '更改將由下一次轉賬起生效。',
        updated_text: '已更改自動投資',
        bank_tag: '銀行賬戶',
        limit_text: '每次轉賬最多 {{amount}}',
        balance_text: '可用 {{amount}}',
        new_plova_text: '我們會為你開立，請於首次轉賬前存入資金。',
        repeat_on_label: '重複日期',
        daily_text: '我們會每日轉賬此金額。',
        month_end_text: '如該月沒有此日，我們會於月底最後一日轉賬。',
        source_title: '資金來源',
        coach_mark_text: '你現在可直接由銀行賬戶投資。',
        no_plova_title: '你尚未有 Plova 組合',
        unverified_text: '請先由此賬戶存入首筆資金，方可於此使用。',
        first_transfer_label: '首次轉賬',
        view_all_cta: '查看所有自動投資',
        home_cta: '返回主頁',
      },
      list_section: {
        filters: { all: '全部', active: '進行中', paused: '已暫停' },
        from_text: '由 {{name}}',
        to_text: '至 {{name}}',
        next_text: '下一次：{{date}}',
        paused_text: '已暫停',
        add_new_cta: '新增自動投資',
        no_match_text: '這裏沒有項目。',
        empty_title: '投資，不用費神',
        empty_text: '選擇金額及日期，其餘交給我們，隨時可以停止。',
        help_cta: '如何運作',
        setup_now_cta: '立即設置',
      },
      details_section: {
        resume_sheet: { title: '恢復自動投資？', content: '我們會繼續進行下一次轉賬。' },
        edit_amount_label: '編輯金額',
        edit_frequency_label: '編輯頻率',
        top_up_text: '請確保 {{name}} 有足夠資金進行下一次轉賬。',
        low_balance_text: '{{name}} 的資金不足以進行下一次轉賬。',
        top_up_cta: '存入資金',
        expired_link_text: '你的銀行連結已過期。',
        link_again_cta: '重新連結',
        missing_text: '此自動投資已不存在。',
      },
    },
  },
} satisfies Changes<typeof singapore>;
