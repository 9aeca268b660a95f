import type { home as singapore } from '@/localisation/tables/en-sg/home';
import type { Changes } from '@/localisation/tables/texts';

export const home = {
  portfolios_tab: {
    transfer_in_progress_text: 'Transfer in progress\nInvestment to start once transfer\nis done.',
    inactive_portfolio_card: {
      delete_portfolio_modal: {
        confirm_delete_caption: 'Are you sure you wish to delete this inactive investment?',
      },
    },
    add_new_portfolio_card: { add_new_portfolio_caption: 'it’s time to grow wealth ' },
    referral_card: {
      share_now_cta: 'INVITE NOW',
      referral_reward_caption: 'Invite a friend and earn up to',
    },
    global_equity_100_cross_sell_card: {
      description_text: 'Avg annual return (L5YR) : {{return}}%',
    },
  },
  brand_refresh: {
    homepage_screen: {
      cash_management_description_text: 'Flexible cash earns up to {{returnValue}}% p.a.',
    },
    menu_screen: { menu_items: { statements: { description: 'Monthly statements' } } },
  },
  portfolioSection: { uploadTextDefault: 'Upload the front and back of your HKID card' },
} satisfies Changes<typeof singapore>;
