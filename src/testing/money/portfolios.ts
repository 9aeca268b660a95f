import { defaultPortfolioData, PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { ActRoutes as A, OnboardingRoutes as O, Routes as R } from '@/constants/routes';
import { openInstead } from '@/testing/openScreen';

import { button, byId, enterCode, radio, slide, type } from './acts';
import { at, type Step, type Steps } from './tryEach';

const [MATURING, MATURED, LOCKABLE, PAYING] = [100_704, 190_001, 100_703, 100_104];

/** Where sending twice does no harm. */
const SAY_AGAIN = 'Something went wrong. Please try again!';

const creation = {
  as: 'mei',
  request: 'POST PORTFOLIO_URL',
  count: ({ portfolios }) => portfolios.length,
  done: R.ADD_FUNDS,
} satisfies Partial<Step>;
const choose = (portfolioType: string) =>
  at(R.CHOOSE_PORTFOLIO_NEW, { type: portfolioType, sourceScreen: 'Portfolios' });
const confirm = (params?: object) =>
  at(R.CONFIRM_PORTFOLIO_NATIVE, {
    portfolio: { ...defaultPortfolioData, type: T.CORE_GROWTH },
    sourceScreen: R.TAB_HOME,
    ...params,
  });

export const portfolios = {
  'a portfolio with a first deposit': {
    ...creation,
    open: confirm(),
    fill: [type(/^First deposit/, '2500')],
    send: [button(/create portfolio/i)],
  },
  'a child’s portfolio': {
    ...creation,
    open: confirm({ isKidsFlow: true, childName: 'Lea' }),
    send: [button(/create portfolio/i)],
    done: /Lea's portfolio is all set up/,
  },
  'flexible cash': {
    ...creation,
    open: choose(T.CASH),
    fill: [button('Invest: Plova Flexi (SGD)')],
    send: [button(/^confirm$/i)],
  },
  'dollar cash': {
    ...creation,
    open: choose(T.PLOVA_USD),
    send: [button('Invest: Plova Flexi (USD)')],
  },
  'a fixed term': {
    ...creation,
    open: at(R.PRE_PORTFOLIO_OVERVIEW_DASHBOARD, {
      portfolio: { type: T.PLOVA_GUARANTEED_SGD },
      maturityPeriod: '3',
    }),
    fill: [button('Next')],
    send: [button(/^add funds$/i)],
  },
  'a portfolio for the transfer plan': {
    ...creation,
    as: 'yuki',
    prepare: (backend) => backend.situation('suitable', 'yuki'),
    open: async (...rest) => {
      const app = await at(A.NOTIFICATIONS)(...rest);
      await openInstead(O.PORTFOLIO_SUITABILITY, {
        portfolioType: T.THEME_DISRUPTIVE_TECHNOLOGY_HK,
      });
      return app;
    },
    send: [button(/^continue$/i)],
    // Where the plan can’t be loaded, the portfolio is paid into by itself.
    done: new RegExp(`^(${R.SETUP_TRANSFER_PLAN}|${R.ADD_FUNDS})$`),
  },
  'a recommended basket': {
    ...creation,
    as: 'siti',
    prepare: (backend) => {
      backend.customer('siti').assessment.investmentObjectiveBreakdown = 'HALF_INCOME_HALF_GROWTH';
    },
    open: at(R.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN, {}),
    send: [button(/^create$/i)],
    request: 'POST PORTFOLIO_BASKET',
    count: ({ portfolios }) =>
      portfolios.filter(({ theme }) => theme === T.THEME_DISRUPTIVE_TECHNOLOGY).length,
    done: /^Any amount you transfer will be allocated/,
    isUnique: true,
  },

  'locking a rate in': {
    as: 'wei',
    open: at(R.FD_LOCKIN_CONFIRMATION, { portfolioId: LOCKABLE }),
    send: [button(/^lock in$/i)],
    request: 'POST LOCK_IN_PORTFOLIO',
    count: ({ portfolios }) => portfolios.flatMap(({ terms }) => terms).length,
    done: 'Rate locked in',
    isUnique: true,
  },
  'what happens at maturity': {
    as: 'wei',
    open: at(R.ACTIVE_PORTFOLIO, { portfolioId: MATURING }),
    fill: [button(/^What should happen then/), radio(/^Reinvest/)],
    send: [button(/^save$/i)],
    request: 'PATCH PORTFOLIO_URL',
    count: ({ portfolios }) =>
      portfolios.filter(({ maturity }) => maturity.maturityOption === 'REINVEST').length,
    done: 'Portfolio updated successfully',
    isUnique: true,
  },
  'money of a term that is over': {
    as: 'mei',
    prepare: (backend) => backend.situation('matured term lies idle', 'mei'),
    open: at(R.ACTIVE_PORTFOLIO, { portfolioId: MATURED }),
    fill: [
      byId('maturity_popup_close_btn'),
      button(/^other options$/i),
      radio(/^Transfer to brokerage/),
      button(/^next$/i),
    ],
    send: [button(/^confirm$/i)],
    request: 'POST WITHDRAW_URL',
    count: ({ movements }) => movements.length,
    done: 'Portfolio updated successfully',
    isUnique: true,
  },
  'dividends paid out': {
    as: 'mei',
    prepare: (backend) => backend.situation('dividends reinvested', 'mei'),
    open: at(R.ACTIVE_PORTFOLIO, { portfolioId: PAYING }),
    fill: [radio(/^Pay out/)],
    send: [button(/^switch$/i), enterCode],
    request: 'PATCH PORTFOLIO_URL',
    count: ({ portfolios }) =>
      portfolios.filter(({ dividendOption }) => dividendOption === 'PAYOUT').length,
    done: 'Portfolio updated successfully',
    isUnique: true,
  },
  'interest on the brokerage’s cash': {
    as: 'daniel',
    prepare: (backend) => backend.situation('settled dollars of 10,000', 'daniel'),
    open: at(A.INTEREST_INCOME_DETAILS),
    send: [slide],
    request: 'PATCH USER_TRADE_PORTFOLIO_DETAILS',
    count: ({ earnsInterest }) => Number(earnsInterest),
    done: 'You’re earning interest now',
    isSeenLater: true,
    unknown: SAY_AGAIN,
  },
  'a goal': {
    as: 'ava',
    open: at(A.SELECT_GOALS_SCREEN, {}),
    fill: [radio('A home'), button(/next/i), button(/next/i)],
    send: [button(/create goal/i)],
    request: 'PUT MODIFY_GOAL',
    count: ({ goal }) => (goal ? 1 : 0),
    done: 'Goal created',
    unknown: SAY_AGAIN,
  },
  'a promo code': {
    as: 'mei',
    open: at(R.REFERRALS, { promo: 'WELCOME' }),
    send: [button(/^Add/)],
    request: 'POST ADDPROMO_URL',
    count: (_, { promos = [] }) => promos.length,
    done: 'Code applied',
    isSeenLater: true,
    unknown: /couldn’t tell whether/,
  },
} satisfies Steps;
