import type { EventTable } from '@/services/analytics/eventTable';

const click = (action: string, description: string) =>
  ['survey_clicks', action, [], description] as const;
const load = (action: string, description: string) =>
  ['screen_load', action, [], description] as const;

export const LOG_EVENTS = {
  ModalLoad: load('tr_survey', 'Survey modal partial load'),
  closeButtonCick: click('tr_survey_close_modal_click', 'Survey modal close (x button)'),
  goodResponseClick: click('tr_survey_good_response_click', "Survey 'Good' click"),
  badResponseeClick: click('tr_survey_bad_response_click', "Survey 'Bad' click "),
  terribleResponseClick: click('tr_survey_terrible_response_click', "Survey 'Terrible' click"),
  stockAnalysisClick: click(
    'tr_survey_like_stock_analysis_click',
    'Survey like "Stock analysis" click',
  ),
  fundTransferClick: click(
    'tr_survey_like_fund_transfer_click',
    'Survey like "Fund transfer" click',
  ),
  easeOfUseClick: click('tr_survey_like_ease_of_use_click', 'Survey like "Ease of use" click'),
  marketUseClick: click('tr_survey_like_market_news_click', 'Survey like "Market news" click'),
  pricingClick: click('tr_survey_like_pricing_click', 'Survey like "Pricing" click'),
  anythingElseClick: click('tr_survey_anything_else_click', 'Survey like "Anything else" click'),
  likeNextClick: click('tr_survey_like_next_click', 'Survey like "Next" click'),
  disappointtedClick: click(
    'tr_survey_feel_very_disappointed_click',
    'Survey feel "Very disappointed" click',
  ),
  somewhatDisappointedClick: click(
    'tr_survey_feel_somewhat_disappointed_click',
    'Survey feel "Somewhat disappointed" click',
  ),
  notDisappointedClick: click(
    'tr_survey_feel_not_disappointed_click',
    'Survey feel "Not disappointed" click',
  ),
  surveySubmit: click('tr_survey_feel_submit_click', 'Survey feel "Submit" click'),
  betaTesterModal: load('tr_survey_join_beta_modal', 'Survey join beta modal'),
  joinBetaYesClick: click('tr_survey_join_beta_yes_click', 'Survey join beta "I\'m in" click'),
  joinBetaNotNowClick: click(
    'tr_survey_join_beta_not_now_click',
    'Survey join beta "Not right now" click',
  ),
  betaTesterWelcomeModal: load(
    'tr_survey_welcome_beta_tester_modal',
    'Survey "Welcome, Ovra Beta Tester" modal',
  ),
  rateUsClick: click('tr_survey_rate_us_click', 'Survey "Rate us" click'),
  rateUsNotNowClick: click(
    'tr_survey_rate_us_not_now_click',
    'Survey rate us "Not right now" click',
  ),
  rateUsLoad: load('tr_survey_rate_us_modal', 'Survey "Rate us" modal'),
} satisfies EventTable;
