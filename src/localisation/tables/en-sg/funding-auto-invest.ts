import { RecurringBuyTypeEnum } from '@/constants/money';

const { DAILY, WEEKLY, BIWEEKLY, MONTHLY } = RecurringBuyTypeEnum;

export const fundingAutoInvest = {
  // Of every transfer that repeats, whichever screen shows it
  recurring_transfer_rules: {
    recurringBuyOptions: {
      [DAILY]: 'Daily',
      [WEEKLY]: 'Weekly',
      [BIWEEKLY]: 'Biweekly',
      [MONTHLY]: 'Monthly',
    },
    weekdays: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'],
    short_weekdays: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'],
    summary_text: '{{amount}} will be taken from {{source}}, {{frequency}}.',
    // Empty where days are ordinals, as in "15th"
    day_of_month_suffix: '',
    amount_errors: {
      invalid: 'Enter a valid amount',
      minimum: 'Enter at least 1',
      decimals: 'Enter an amount with up to 2 decimal places',
      bankMinimum: 'Enter at least {{minAmount}}',
      bankLimit: 'Your payment limit is {{maxAmountLimit}} per transfer',
    },
  },
  brand_refresh: {
    auto_invest_screen: {
      portfolio_tabs: {
        income: {
          tab: 'Income',
          title: 'Build up a steady income',
          text: 'Small amounts every month grow into a portfolio that pays you.',
        },
        growth: {
          tab: 'Growth',
          title: 'Grow with the world’s markets',
          text: 'Own a share of thousands of companies, and add to it regularly.',
        },
        calculate_cta: 'See what it could grow to',
      },
      explore_section: {
        portfolios: { defensive: 'Defensive', balanced: 'Balanced', growth: 'Growth' },
        years_text: '{{years}} years',
        lump_sum_label: 'To start with',
        monthly_label: 'Every month',
        card_title: 'In {{years}} years you could have',
        invested_label: 'With auto-invest',
        saved_label: 'Without investing',
      },
      setup_section: {
        edit_title: 'Change auto-invest',
        save_cta: 'Save changes',
        update_title: 'Change auto-invest?',
        update_text: 'Your changes apply from the next transfer.',
        updated_text: 'Auto-invest changed',
        bank_tag: 'Bank account',
        limit_text: 'Up to {{amount}} per transfer',
        balance_text: '{{amount}} available',
        new_plova_text: 'We’ll open it for you. Add money before your first transfer.',
        repeat_on_label: 'Repeat on',
        daily_text: 'We transfer this amount every day.',
        month_end_text: 'In shorter months, we transfer on the last day.',
        source_title: 'Pay from',
        coach_mark_text: 'You can now invest straight from your bank account.',
        no_plova_title: 'You don’t have a Plova portfolio yet',
        unverified_text: 'Make a first deposit from this account before you use it here.',
        first_transfer_label: 'First transfer',
        view_all_cta: 'View all auto-investments',
        home_cta: 'Back to home',
      },
      list_section: {
        filters: { all: 'All', active: 'Active', paused: 'Paused' },
        from_text: 'From {{name}}',
        to_text: 'To {{name}}',
        next_text: 'Next on {{date}}',
        paused_text: 'Paused',
        add_new_cta: 'Add auto-invest',
        no_match_text: 'There’s nothing here.',
        empty_title: 'Invest without thinking about it',
        empty_text: 'Choose an amount and a day. We do the rest, for as long as you like.',
        help_cta: 'How it works',
        setup_now_cta: 'Set up now',
      },
      details_section: {
        resume_sheet: {
          title: 'Resume auto-invest?',
          content: 'We’ll go on with the next transfer.',
        },
        edit_amount_label: 'Edit amount',
        edit_frequency_label: 'Edit frequency',
        top_up_text: 'Keep enough in {{name}} for your next transfer.',
        low_balance_text: 'There isn’t enough in {{name}} for your next transfer.',
        top_up_cta: 'Top up',
        expired_link_text: 'The link to your bank has expired.',
        link_again_cta: 'Link again',
        missing_text: 'This auto-invest no longer exists.',
      },
    },
  },
};
