import { type EventTable, named, numbered } from './eventTable';

export const GROUPED_PORTFOLIOS_DASHBOARD_EVENTS = {
  ACTIVE_PORTFOLIO_CARD_CLICK: (id, type, currency, status) => [
    'portfolio_group_button_clicks',
    'active_portfolio_card_click',
    numbered(type, status, id, currency),
    'Click on portfolio group dashboard card to go to portfolio details page',
  ],
  ACTIVE_PORTFOLIO_CARD_ADD_FUNDS_CLICK: (id, type, currency, status) => [
    'portfolio_group_button_clicks',
    'active_portfolio_card_add_funds_click',
    numbered(status, id, currency, type),
    'Add Funds on active card on portfolio group dashboard details screen',
  ],
  INACTIVE_PORTFOLIO_CARD_ADD_FUNDS_CLICK: (id, type, currency, status) => [
    'portfolio_group_button_clicks',
    'inactive_portfolio_card_add_funds_click',
    numbered(type, status, id, currency),
    'Add Funds on inactive card on portfolio group dashboard details screen',
  ],
  INACTIVE_PORTFOLIO_CARD_EDIT_CLICK: (id, type, currency, status) => [
    'portfolio_group_button_clicks',
    'inactive_portfolio_card_edit_click',
    numbered(status, id, currency, type),
    'Edit portfolio click on new portfolio group dashboard details screen',
  ],
  INACTIVE_PORTFOLIO_CARD_DELETE_CLICK: (id, type, currency, status) => [
    'portfolio_group_button_clicks',
    'inactive_portfolio_card_delete_click',
    named({ Label2: id, Label3: currency, Label4: type, Label6: status }),
    'Confirm Delete portfolio click on portfolio group dashboard details screen',
  ],
  LOCK_IN_CTA_CLICK: (type, status, id) => [
    'portfolio_group_button_clicks',
    'lock_in_cta_click',
    numbered(type, status, id),
    'Lock in click on portfolio card',
  ],
  managePortfolioMenuClick: (type, status, id) => [
    'portfolio_group_button_clicks',
    'manage_portfolio_menu_click',
    numbered(type, status, id),
    'Manage portfolio menu click on portfolio card',
  ],
  PORTFOLIO_CARD_COPY_CLICK: (type, status, id) => [
    'portfolio_group_button_clicks',
    'portfolio_card_copy_click',
    numbered(type, status, id),
    'Copy portfolio code click on portfolio card',
  ],
  dormantPortfolioCardClick: (type, status, id) => [
    'portfolio_group_button_clicks',
    'dormant_portfolio_card_click',
    numbered(type, status, id),
    'Click on dormant portfolio card to go to portfolio details page',
  ],
  dormantSectionExpand: () => [
    'portfolio_group_button_clicks',
    'dormant_section_expand_click',
    [],
    'Dormant portfolios section expanded',
  ],
  portfolioTypeExploreClick: (groupType, tabTitle) => [
    'portfolio_group_button_clicks',
    'portfolio_type_explore_click',
    numbered(groupType, tabTitle),
    'Click on portfolio type explore cta',
  ],
  addPortfolioCardClick: (type, category) => [
    'portfolio_group_button_clicks',
    'add_portfolio_card_click',
    numbered(type, category),
    'Add portfolio card click on portfolio group dashboard',
  ],
  cmBannerImpression: (bannerId) => [
    'portfolio_group_button_clicks',
    'cm_banner_impression',
    numbered(bannerId),
    'Banner viewed on cash management home',
  ],
  mpBannerImpression: (bannerId) => [
    'portfolio_group_button_clicks',
    'mp_banner_impression',
    numbered(bannerId),
    'Banner viewed on managed portfolios home',
  ],
} satisfies EventTable;

export const firstPortfolioLiveEvents = {
  screenLoad: [
    'screen_load',
    'first_portfolio_screen',
    numbered('success'),
    'first_portfolio_screen load',
    'first_portfolio_screen loaded successfully',
  ],
  muteClicked: (isMuted) => {
    const state = isMuted ? 'muted' : 'unmuted';
    return [
      'first_portfolio_live_screen',
      'mute_button_click',
      numbered(state),
      'mute button clicked',
      state,
    ];
  },
  viewPortfolioClicked: [
    'first_portfolio_live_screen',
    'view_portfolio_button_click',
    numbered('success'),
    'view portfolio button clicked',
    'view portfolio successful',
  ],
  closeClicked: [
    'first_portfolio_live_screen',
    'close_click',
    numbered('success'),
    'close button clicked',
    'close successful',
  ],
  watchTime: (seconds) => [
    'first_portfolio_live_screen',
    'watch_time',
    numbered(String(seconds)),
    'video watch time, watched in seconds',
    String(seconds),
  ],
} satisfies EventTable;
