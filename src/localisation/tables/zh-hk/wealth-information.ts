import type { wealthInformation as singapore } from '@/localisation/tables/en-sg/wealth-information';
import type { Changes } from '@/localisation/tables/texts';

export const wealthInformation = {
  select_portfolio_popup_tabs: {
    composition: '組合成分',
    past_returns: '過往回報',
    cash_projected_returns: '預計回報 {{projectedReturns}}%',
    forecast: '預測',
    dividend_yield: '股息率',
    monthly_payout: '每月派息',
    sector_allocation: '行業',
    theme_composition: '組合成分',
    funds: '基金',
    countries: '國家 / 地區',
    returns_text: '回報',
    how_it_works_text: '如何運作',
    key_details_text: '重要資料',
    calculator: '計算機',
    funding: '存入資金',
    see_more_cta: '查看更多',
    see_less_cta: '收起',
    learn_more_header: '預計回報',
    plova_disclaimer_text:
      '截至 {{lastUpdateDate}}。預計回報按相關基金的收益率計算，並非保證。<learnMoreComponent>了解更多</learnMoreComponent>',
    plova_undated_disclaimer_text:
      '預計回報按相關基金的收益率計算，並非保證。<learnMoreComponent>了解更多</learnMoreComponent>',
    past_returns_note_text: '多於一年的回報為每年平均數。過往回報並不保證未來的表現。',
    cash_composition_text: '你的現金投資於低風險基金，並非銀行存款，價值可升可跌。',
    forecast_content: {
      caption: '{{period}}後的預計價值',
      deposits_text: '假設你現在投資 {{lumpSum}}，其後每月投資 {{monthly}}',
      lump_sum_text: '假設你現在投資 {{lumpSum}}',
    },
    monthly_payout_content: {
      payout_text: '此投資組合旨在每月為你帶來收入。',
      learn_more_cta: '派息如何運作',
      info_text: '派息來自基金的股息。你可選擇收取派息，或由我們為你再投資。',
      target_info_text: '投資組合的每年目標派息，以佔組合價值的百分比表示，並非保證。',
      example_caption: '每月派息（以 {{amount}} 計）',
      example_info_text:
        '以價值 {{amount}} 的投資組合計算，為每年目標派息的十二分之一。實際派息每月不同。',
    },
    plova_guarnteed_disclaimer_text:
      '<bold>持有投資至到期</bold>，回報便為固定。鎖定前，收益率或會變動。',
    key_details_content: {
      heading: '請留意',
      points: ['你的美元本金及回報獲保證', '由你選擇期限，並鎖定相應的收益率', '到期前不得提款'],
    },
    how_it_works_content: {
      deposit_text: '你存入資金',
      lock_in_text: '你鎖定所選期限的收益率',
      bank_text: '我們將資金存放於受新加坡金融管理局監管的銀行',
      hk_bank_text: '我們將資金存放於香港的領先銀行',
      maturity_text: '到期時，你取回本金及回報',
    },
    protected_content: {
      heading: '保障如何運作',
      protection_text: '市場下跌時，期權會抵銷你的虧損。',
      buffer_text: '市場下跌時，期權會抵銷最初的虧損；超出緩衝的虧損由你承擔。',
      growth_text: '市場上升時，你的資金跟隨升幅，並設有回報上限。',
      maturity_text: '保障於期滿時適用。',
      invest_text: '我們將資金投資於提供保障的基金',
      withdraw_text: '持有至期滿，便可獲得十足保障',
    },
  },
  select_portfolio_new: {
    investment_header: '投資策略',
    choose_cta: '選擇此投資組合',
    details_text: '詳情',
    values_text: '數值',
    period_text: '期間',
    return_text: '回報',
    dividend_yield_text: '股息率',
    funds_text: '基金',
    allocation_text: '比重',
    country_text: '國家 / 地區',
    sector_text: '行業',
  },
  funding_in_sgd_text: '可以新加坡元存入資金',
  funding_in_sgd_description_text: '我們會為你將新加坡元兌換為美元。',
  whatsapp_modal: {
    greeting_text: '{{name}}，你好！請寫下你的問題，我們會在 WhatsApp 為你解答。',
    plain_greeting_text: '你好！請寫下你的問題，我們會在 WhatsApp 為你解答。',
    message_placeholder: '輸入訊息',
    send_cta: '前往 WhatsApp 繼續',
    confirm_modal: { redirecting_text: '正在前往 WhatsApp…' },
    error_text: '此手機未有安裝 WhatsApp。',
  },
  portfolio_data_screen: {
    projected_return_text: '預計回報每年 {{projectedReturn}}%',
    expert_card: {
      card_caption: '諮詢我們的理財顧問',
      card_group_caption: '諮詢我們的理財顧問',
      learn_more_group_text: '進一步了解\n此投資組合',
      learn_more_text: '進一步了解\n此投資組合',
      schedule_call_cta: '預約通話',
    },
    composition_card: {
      card_caption: '組合成分',
      current_caption: '目前組合成分',
      average_caption: '平均組合成分',
      reit_diversity_text: '分散投資於不同資產類別及行業',
      global_equity_diversity_text: '全面投資環球股票',
      global_diversity_text: '從資產類別、國家及行業三方面分散投資',
      composition_disclaimer_text: '由於近期市場波動，目前的組合成分或會與長期平均水平有較大差異',
      composition_cash_disclaimer_cta: '為何這裏只顯示現金？',
      composition_cash_disclaimer_text: '我們正在投資你的資金。你的組合成分將於 1 個工作天內更新。',
      income_composition_cash_disclaimer_text:
        '我們正在投資你的資金。你的組合成分將於 3 至 4 個工作天內更新。',
      disclaimer_modal_caption: '為何只顯示現金',
    },
    past_return_card: {
      card_caption: '過往回報',
      annual_return_caption: '平均年度回報率',
      vesk_text: 'Vesk™ 會隨市況變化調整投資組合。',
      smart_beta_text: '因子投資以跑贏大市為目標。',
    },
    forecast_card: {
      card_caption: '預測',
      edit_forecast_cta: '編輯預測',
      description_text:
        '<startComponent>你的投資可達</startComponent><amountTextComponent>{{currency}}{{forecastAmount}}</amountTextComponent><investTextComponent>假設你一筆過投資 {{currency}}{{lumpsum}}，並每月投資 {{currency}}{{sip}}，為期 {{years}} 年</investTextComponent><optionalTextComponent>每月存款並非必要。</optionalTextComponent>',
      one_year_description_text:
        '<startComponent>你的投資可達</startComponent><amountTextComponent>{{currency}}{{forecastAmount}}</amountTextComponent><investTextComponent>假設你一筆過投資 {{currency}}{{lumpsum}}，並每月投資 {{currency}}{{sip}}，為期一年</investTextComponent><optionalTextComponent>每月存款並非必要。</optionalTextComponent>',
      popup_description_text:
        '<startComponent>你的投資可達</startComponent><amountTextComponent>{{currency}} {{forecastAmount}}</amountTextComponent><investTextComponent>於 {{years}} 年後</investTextComponent>',
    },
    past_return_disclaimer_text:
      '資料來源：Ovra 內部回溯測試數據、BlackRock（貝萊德）、Invesco（景順）、Vanguard（領航）及 StateStreet（道富）。過往回報並不保證未來的表現',
    switch_portfolio_popup: {
      heading_text: '準備好由主題組合轉為自選組合？',
      description_text_first: '選擇此選項後，你可按自己的喜好調整此投資組合',
      description_text_second: '自行設定比重，或換入其他精選 ETF',
      description_text_third: '股息自動再投資，不設經紀佣金',
      description_text_fourth: '自選組合不會再跟隨主題的投資方法及優化策略',
      confirm_button_cta: '確認',
      cancel_cta: '取消',
    },
    plova_usd_calc: {
      investment_text: '你投資',
      project_return_onb_text: '按每年 {{projectedReturn}}% 的預計回報計算',
      you_will_get_text: '12 個月後，你的資金可達',
      versus_saving_onb_text: '存放於儲蓄賬戶則只有 {{amount}}',
      disclaimer_section: {
        disclaimer_text: '與每年 {{bankRate}}% 利息的儲蓄賬戶比較。預計回報並非保證。',
      },
    },
    fd_returns: {
      rate_caption: '收益率',
      term_caption: '期限',
    },
    fd_details: { disclaimer: '免責聲明', guaranteed_return_value: '每年 {{value}}%' },
    downside_risk_section: {
      caption: '下行風險',
      description_list: [
        {
          caption: '甚麼是下行風險？',
          pointers_list: [
            '下行風險（DR）顯示你的投資組合在市況欠佳的一年可能損失多少。',
            '若為 15%，即有 99% 的機會，你一年內的損失不會超過組合價值的 15%。',
          ],
        },
        {
          caption: '我應如何選擇？',
          pointers_list: [
            '如果你很快便需要動用資金，或會因跌市而寢食難安，請選擇較低風險。',
            '如果你的投資年期較長，並希望有更多增長，請選擇較高風險。',
          ],
        },
      ],
    },
    portfolio_summary_section: {
      return_caption: '回報',
      etf_caption: '組合內容',
      GLOBAL_EQUITY_100: [
        {
          return_pointers_list: '此投資組合只投資股票，追求最高的長期增長。',
          etf_pointers_list: '組合持有低成本的交易所買賣基金，涵蓋世界各地的公司。',
        },
      ],
      GLOBAL_RISK_MANAGED: [
        {
          return_pointers_list:
            '在 {{downsideRisk}}% 的下行風險下，此投資組合每年回報為 {{returns}}%；基準回報為 {{benchmarkReturns}}%，差距相當於組合回報的 {{diff}}%。',
          etf_pointers_list: '組合持有股票、債券及商品的交易所買賣基金。',
        },
      ],
      REIT_RISK_MANAGED: [
        {
          return_pointers_list: '此投資組合每年回報為 {{returns}}%。',
          etf_pointers_list:
            '組合持有 {{numREITs}} 隻新加坡領先的房地產投資信託基金，並以債券減低波動。',
        },
      ],
      REIT: [
        {
          return_pointers_list: '此投資組合每年回報為 {{returns}}%。',
          etf_pointers_list: '組合持有 {{numREITs}} 隻新加坡領先的房地產投資信託基金。',
        },
      ],
    },
  },
  composition_screen: {
    caption: '組合成分',
    tabs: {
      class_cta: '資產類別',
      etfs_cta: 'ETF',
      etfs_theme_cta: 'ETF',
      holdings_cta: '持倉',
      companies_cta: '主要持倉',
      sector_cta: '行業',
      country_cta: '國家 / 地區',
      reits_cta: 'REIT',
      bonds_cta: '債券',
      top_caption: '首 {{count}} 項',
    },
    allocation_editor: {
      edit_cta: '移除 ETF',
      done_cta: '完成',
      delete_label: '移除{{name}}',
      change_label: '更改{{name}}的比重，現為 {{share}}',
      input_label: '{{name}}的比重（百分比）',
      complete_text: '已全部分配',
      left_text: '尚有 {{share}} 未分配',
      over_text: '超出 {{share}}',
    },
    etf_details_label: '了解更多：{{name}}',
    asset_class_table_headers: {
      asset_class_caption: '資產類別',
      percentage_composition_caption: '比重',
    },
  },
  theme_composition_screen: {
    caption: '組合成分',
    funds_tab_section: { view_more_cta: '查看更多' },
  },
  portfolioData: {
    pastReturnsPage: {
      history: '歷史',
      trailing: '各期回報',
      compare: '比較',
      period_text: '期間',
      benchmark_text: '基準',
      portfolio_text: '投資組合',
      week_text: '週',
      month_text: '個月',
      year_text: '年',
      max_text: '全部',
      growth_text: '{{amount}} 由 {{from}}至 {{to}}的增長',
      annualised_text: '超過一年的回報為每年平均值。組合的回報已扣除管理費。',
      no_history_text: '暫時未有過往回報。',
      benchmark_info_cta: '關於基準',
      benchmark_info_text:
        '我們以 {{name}} 作為此投資組合的基準。指數不收取費用，你亦不能直接投資於指數。',
    },
    cashPage: {
      grossProjected: '預計回報（未扣費用）',
      fundLevelFee: '基金收費',
      overallRebates: '回贈',
      managementFee: '管理費',
      projectReturn: '預計回報',
      project_return_value_text: '每年 {{value}}%<asterisk>*</asterisk>',
      yield_text: '收益率',
      free_text: '免費',
      trailer_text: '回佣',
      rebated_text: '{{rebate}}% <SubText>回贈給你</SubText>',
    },
  },
  dividend_yield_screen: {
    tabs: { years: '按年份', holdings: '按持倉' },
    latest_text: '{{year}} 年股息率',
    year_text: '年份',
    yield_text: '股息率',
    holding_text: '持倉',
    frequency_text: '派息頻率',
    current_yield_text: '現時股息率',
    empty_text: '此投資組合未有股息資料。',
    disclaimer_text: '股息率是一年的股息佔價格的比例。過往股息並不保證日後的派息。',
  },
  forecast_screen: {
    compare_tab: '比較',
    range_tab: '範圍',
    selected_text: '至 {{date}}',
    lumpsum_info_text: '開設投資組合時存入的金額。',
    monthly_info_text: '每月增加的金額。你可隨時更改或停止。',
    monthly_hint_text: '如只想投資一次，保留為 0 即可。',
    duration_info_text: '你打算持續投資的時間。不設鎖定期。',
    downside_risk_info_text: '你的投資組合在市況欠佳的一年可能損失的比例。',
    shorter_cta: '減少一年',
    longer_cta: '增加一年',
    about_cta: '關於「{{name}}」',
    low_risk_text: '較低風險',
    high_risk_text: '較高風險',
    recommended_text: '建議：{{risk}}%',
    high_risk_disclaimer_text:
      '此風險高於我們的建議。在市況欠佳的一年，你可能損失 {{risk}}% 的資金。',
    caption: '預測',
    future_forecast_text: '你的資金可增長至',
    savings_without_ovra_text: '只計你存入的資金',
    savings_with_ovra_text: '投資於此組合',
    forecast_return_types: {
      optimistic_section: {
        caption: '樂觀',
        info_text: '市場表現非常理想。有 5% 的機會達到或高於此水平。',
      },
      median_probability_section: {
        caption: '中性',
        info_text: '模擬結果有一半高於此水平，一半低於此水平。',
      },
      conservative_section: {
        caption: '保守',
        info_text: '市場表現欠佳。有 95% 的機會達到或高於此水平。',
      },
    },
    invest_text: '你投資',
    lumpsum_text: '首次投資',
    monthly_text: '每月',
    duration_text: '投資年期',
    year_text: ' 年',
    years_text: ' 年',
    downside_risk_text: '下行風險',
    edit_caption: '編輯預測',
    update_cta: '更新',
    disclaimer_text: '預測以過往回報進行模擬得出。實際回報或會有所不同。',
  },
  preWithdrawalFunds: {
    title: '提款',
    capsTitle: '提款',
    disclaimerText:
      '預測按 BlackRock（貝萊德）、Invesco（景順）、Vanguard（領航）、StateStreet（道富）及多間房地產投資信託基金管理人等相關公司提供的過往回報數據計算。Ovra 採用包括蒙地卡羅模擬在內的統計方法，推算未來可能價值的大致分布，但模擬回報並不代表資產於某段期間的實際表現。',
  },
} satisfies Changes<typeof singapore>;
