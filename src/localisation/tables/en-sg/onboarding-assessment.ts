/*
 * Gathers the texts for checking whether an investment suits someone, from goals, knowledge and
 * risk level to options, Form W-8BEN and accredited investor status. The constants come first
 * because later objects read them while the module loads, and some reach several screens, so one
 * edit can change more than one place. Under suitability_screen, a reason key such as AGE finds a
 * warning, a longer explanation and a favourable text in three parallel tables. Placeholders and
 * tags inside the texts are plain characters here, and the code that shows them has to fill them
 * in. CONTACTS supplies the number shown to people who can't trade.
 */
import { CONTACTS } from '@/localisation/region/firm';

/**
 * Warning for MORE_THAN_HALF_ASSETS in suitability_reasons. It claims two things at once, a share
 * above half and a high-risk portfolio, so it is only true where both hold: at 60% in a high-risk
 * portfolio it fits, at exactly 50% it doesn't. The same key has a longer explanation in
 * reason_details and an opposite text, about keeping enough money aside, in
 * portfolio_suitable_reasons. Keep the three in line when the meaning changes. The double quotes
 * let the straight apostrophe stand without an escape; texts further down use the curly one, so a
 * search for one form misses the other.
 */
const MORE_THAN_HALF =
  "You're investing more than 50% of your overall wealth in a high-risk portfolio.";
/**
 * Warning for FINANCIAL_COMMITMENTS in suitability_reasons. It is advice about the order of
 * things, savings before investing, and the entry with the same key in reason_details gives the
 * ground for it: a loss is hard to absorb when most of the income goes on expenses and repayments.
 * The favourable text for that key says that the person saves enough, so the two must never be
 * swapped. No percentage is named and there is no placeholder, so the sentence can be shown as it
 * stands, whatever share of income was given.
 */
const SAVE_FIRST =
  'You should allocate a higher percentage of your income to savings before investing.';
/**
 * Warning for RISK_APPETITE in suitability_reasons, for a portfolio whose risk lies above the
 * level that the person was assessed at. It says that the portfolio may not be suitable, not that
 * it is refused, which agrees with the button on the same screen that lets people choose it
 * anyway. A stricter wording here would contradict that button. The favourable text under the same
 * key says that the risk matches, and reason_details adds what can happen when someone sells
 * during a fall.
 */
const ABOVE_RISK =
  'Your portfolio selection has exceeded your assessed risk rating and it may not be suitable for you.';
/**
 * Favourable text for EMPLOYMENT_STATUS, and the one among these four reason constants that goes
 * into portfolio_suitable_reasons; the other three are warnings in suitability_reasons. The
 * warning under the same key is written out in place and says that there is no regular income.
 * Both tables have the same keys and the same messageText shape, so a mix-up would pass the type
 * check and tell someone without work that they are employed. Check which table an entry belongs
 * to before moving this constant.
 */
const EMPLOYED =
  "As you're employed, now's a good time to start investing for your financial wellbeing.";

/**
 * Offers the tutorial as a second way to qualify. It opens by answering a no, so it only makes
 * sense after someone has said that they can't confirm the points in the list. The trade and the
 * wealth caption in knowledge both use it, and it names no provider because the statements that go
 * with it differ: one mentions the SGX tutorial, the other the ABS one. To word the two cases
 * differently, replace the value at one of the two keys, since an edit here changes both. The test
 * it mentions is the one that the statement about scoring above 50% refers to.
 */
const TUTORIAL =
  'No problem. You can also qualify with an online tutorial. It takes about an hour and ends with a test.';

/**
 * Answers shared by spreading them into objective, knowledge and general. Since those objects
 * appear under several keys of the export, an edit here shows up in six places: two for the
 * objective, three for the knowledge check and one in general. The position of the spread matters
 * if a name is ever used twice. In objective it stands last, so these values would replace an
 * earlier key of the same name; in knowledge it stands first, so a later key would replace these.
 * At present no names clash. The longer pair answers questions that begin with “Do you”.
 */
const yesNo = {
  yes_text: 'Yes',
  no_text: 'No',
  yes_i_do_text: 'Yes, I do',
  no_i_dont_text: 'No, I don’t',
};

/**
 * Texts for the questions about goal, amount, time and savings. The export uses this one object
 * under two keys, so both always read the same. Several keys hold equal texts, for example
 * target_amount_text and select_amount_label_text; they are separate entries, so change both if
 * they should stay equal. Go by the text rather than the key: other_investment_outside_ovra_text
 * asks about the share of income that is saved. The three periods leave no gap: 2 years falls
 * under less than 3, while exactly 3 and exactly 10 both belong to the middle one.
 */
const objective = {
  title_text: 'Investment objective',
  investment_objective_caption: 'What are you investing for?',
  grow_my_wealth_text: 'Grow my wealth',
  buy_a_home_text: 'Buy a home',
  retirement_text: 'Prepare for retirement',
  save_for_holiday_text: 'Save for a holiday or wedding',
  something_else_text: 'Something else',
  target_amount_text: 'How much would you like to have?',
  select_amount_label_text: 'How much would you like to have?',
  target_period_text: 'When will you need it?',
  target_period_label_text: 'When will you need it?',
  target_period_dropdown_label_text: 'Time',
  period_text: 'Time',
  dropdown_placeholder_text: 'Select',
  investing_more_than_half_assests_text: 'Are you investing more than half of what you own?',
  investing_more_than_half_assests_tooltip_text: 'Your home doesn’t count.',
  other_investment_outside_ovra_text: 'How much of your income do you save?',
  income_percentage_question_text: 'How much of your income do you save?',
  income_percentage_label_text: 'Share of income',
  value_text: 'Share of income',
  less_than_three_years_text: 'Less than 3 years',
  between_three_ten_years_text: '3 to 10 years',
  more_than_ten_years_text: 'More than 10 years',
  confirmation_text: 'I confirm that my answers are true and complete.',
  required_text: 'Required',
  ...yesNo,
};

/**
 * Refusal for insufficient_criteria_disclaimer_cka_text, worded for a single product of any kind.
 * It already ends with the invitation to write an email, so adding the questions constant to it
 * would show that sentence twice. The code that shows it has to know both tag names, CKAComponent
 * and Email, exactly as spelled here. The neighbouring texts about protected portfolios and
 * trading use CARComponent instead, so a renderer set up for those tags alone doesn't cover this
 * one.
 */
const criteria =
  'You can’t invest in this product yet, since your answers don’t meet the <CKAComponent>criteria</CKAComponent>. Questions? <Email>Email us</Email>';

/**
 * First sentence of two longer refusals about income portfolios. It leaves out the email
 * invitation so that another sentence can follow, and it has no space at its end, so the templates
 * that use it put one in. WEALTH becomes this sentence, a space and questions; the text for a mix
 * puts the advice to take the income portfolio out between the two. It speaks of new portfolios
 * only, so it says nothing against those that someone already holds.
 */
const incomeCriteria =
  'You can’t open new income portfolios (Rendo) yet, since your answers don’t meet the <CKAComponent>criteria</CKAComponent>.';
/**
 * Closing sentence for the two texts built from incomeCriteria. It is kept apart so that it can
 * stay last even when advice comes before it, as in the text for a mix. Other refusals, such as
 * the ones for protected portfolios and for trading, have the same words written out, so an edit
 * here doesn't reach them; change those too if the wording should stay the same. This constant
 * must stay above knowledge, whose templates read it as soon as the object is built. Below it, the
 * read would throw a ReferenceError.
 */
const questions = 'Questions? <Email>Email us</Email>';

/**
 * Texts for the knowledge check, with trade and wealth variants side by side. The two lists of
 * points share their first three entries and differ in the fourth: 6 trades in listed complex
 * products, or 6 investments in funds and the like. The Hong Kong question sets its own bar of 5
 * trades in 3 years, so don't align the figures. A score of exactly 50% doesn't satisfy the
 * tutorial statement, which says above 50%. insufficient_criteria_disclaimer_text is an object to
 * be read by ACTIVE_TRADING or WEALTH, unlike the plain strings around it; trading goes on without
 * complex products, while WEALTH rules out new income portfolios.
 */
const knowledge = {
  ...yesNo,
  page_title: 'Assess',
  screen_caption: 'Investment knowledge',
  caption: 'Some products on the exchange are complex. We have to check that you understand them.',
  wealth_caption:
    'Income portfolios (Rendo) are complex. We have to check that you understand them.',
  do_you_have_any_text: 'Do you have any of these?',
  trade_car_points: [
    'A degree or diploma in finance, accounting, business or a similar field',
    'A professional finance qualification',
    '3 years of work experience in finance in the past 10 years',
    '6 trades in listed complex products in the past 3 years',
  ],
  wealth_cka_points: [
    'A degree or diploma in finance, accounting, business or a similar field',
    'A professional finance qualification',
    '3 years of work experience in finance in the past 10 years',
    '6 investments in funds or similar products in the past 3 years',
  ],
  tooltip_caption: 'What counts?',
  trade_tooltip_content:
    'Similar fields are economics, capital markets, actuarial science, mathematics and computation. Complex products are options, futures, warrants and some ETFs.',
  wealth_tooltip_content:
    'Similar fields are economics, capital markets, actuarial science, mathematics and computation. Similar products are investment-linked policies and structured notes.',
  you_confirm_text: 'Can you confirm all of these?',
  is_online_tutorial_for_investment_passed_text:
    'I’ve taken the <SGXComponent>SGX online tutorial</SGXComponent>',
  is_ABS_online_tutorial_for_investment_passed_text:
    'I’ve taken the <SGXComponent>ABS online tutorial</SGXComponent>',
  is_online_tutorial_for_investment_score_above50_text: 'I scored above 50% in its test',
  not_rejected_by_other_vendors_text: 'No other firm has turned me down for such products',
  assessment_required: 'Check not passed',
  before_you_invest_text: 'Before you invest',
  trade_caption_additional: TUTORIAL,
  wealth_caption_additional: TUTORIAL,
  car_additional_for_wealth:
    'This portfolio holds complex products. An online tutorial with a test is enough.',
  review_questions_again: 'Review my answers',
  go_back_text: 'Go back',
  review_text: 'Review',
  proceed_text: 'Proceed',
  explore_other_portfolios_text: 'Explore other portfolios',
  insufficient_criteria_disclaimer_protected_text:
    'You can’t open new protected portfolios yet, since your answers don’t meet the <CARComponent>criteria</CARComponent>. Questions? <Email>Email us</Email>',
  insufficient_criteria_disclaimer_cka_text: criteria,
  insufficient_criteria_disclaimer_text: {
    ACTIVE_TRADING:
      'You can trade, but not complex products, since your answers don’t meet the <CARComponent>criteria</CARComponent>. Questions? <Email>Email us</Email>',
    WEALTH: `${incomeCriteria} ${questions}`,
  },
  insufficient_criteria_mix_text: `${incomeCriteria} You can go back and take the income portfolio out of your mix. ${questions}`,
  // Hong Kong.
  financial_education_text: 'Do you have a degree or training in finance?',
  financial_education_helper_text: 'A degree, a diploma or a course about derivatives.',
  financial_education_tooltip_title: 'What counts?',
  financial_education_tooltip_content: [
    { caption: '', description: 'A degree or a diploma in finance, accounting or economics.' },
    { caption: '', description: 'A course about derivatives.' },
  ],
  has_invested_text: 'Have you invested in complex products?',
  has_invested_helper_text: '5 trades or more in the past 3 years.',
  has_invested_tooltip_title: 'What counts?',
  has_invested_tooltip_content: [
    {
      caption: '',
      description:
        '5 trades or more in options, futures, warrants or structured products in the past 3 years.',
    },
  ],
};

/**
 * Puts the shared objects under the keys of each screen. Where knowledge is used directly, the
 * screens hold the same object; the _new variant is a shallow copy that still shares the nested
 * lists, so changing a list at run time would show in all of them. Its go_back_text has to follow
 * the spread, or “Go back” would win. In suitability_screen, a new reason needs an entry in both
 * messageText tables and a plain string in reason_details, which has none for NO_WARNINGS. In
 * document_upload_screen, two texts take the same limit value, so fill both from one number.
 */
export const onboardingAssessment = {
  investment_objective_screen: objective,
  investment_objective: objective,
  investment_knowledge_screen: knowledge,
  // Here the button goes on with the no.
  investment_knowledge_screen_new: { ...knowledge, go_back_text: 'Continue without passing' },
  new_user_onboarding: { investment_knowledge_at_screen: knowledge },
  investement_knowledge_dashboard: {
    title: 'Investment knowledge',
    subtitle: 'Answer again if something has changed',
  },
  recommender_quiz: {
    savings_management: {
      less_than_15: 'Up to 15%',
      fifteen_to_twentyfive: '15% to 25%',
      twentyfive_to_thirtyfive: '25% to 35%',
      more_than_thirtyfive: 'More than 35%',
    },
  },
  risk_preference_screen: {
    title: 'How much risk are you comfortable with?',
    info_cta: 'What the levels mean',
    modal_caption: 'Risk levels',
    very_high_risk_caption: 'Very high',
    very_high_risk_text: 'I want the highest returns, whatever happens.',
    very_high_risk_percent_text: 'May lose more than 20% in a year',
    very_high_risk_helper_text: 'For people who invest for a long time and can sit out big losses.',
    high_risk_caption: 'High',
    high_risk_text: 'I accept larger losses for higher returns.',
    high_risk_percent_text: 'May lose up to 20% in a year',
    high_risk_helper_text: 'For people who know the ups and downs of markets.',
    moderate_risk_caption: 'Balanced',
    moderate_risk_text: 'I accept some losses for better returns.',
    moderate_risk_percent_text: 'May lose up to 15% in a year',
    moderate_risk_helper_text: 'For people who want growth and some calm.',
    low_risk_caption: 'Low',
    low_risk_text: 'Small ups and downs are fine.',
    low_risk_percent_text: 'May lose up to 10% in a year',
    low_risk_helper_text: 'For people who want their money to be steady.',
    no_risk_caption: 'None',
    no_risk_text: 'I don’t want to lose any money.',
    no_risk_percent_text: '',
    no_risk_helper_text: 'Investing always involves some risk.',
  },
  no_risk_screen: {
    title_text: 'Risk preference',
    no_risk_caption: 'Investing always involves some risk',
    no_risk_text:
      'If you don’t want any, Plova Guaranteed, under Cash management, may suit you better. Questions? Email <supportLink>{{supportEmail}}</supportLink>',
  },
  suitability_screen: {
    title_text: 'Does this portfolio suit you?',
    bar_title: 'Suitability',
    checking_text: 'Checking whether this portfolio suits you',
    chosen_text: 'Portfolio chosen',
    suitable_description_text: 'It matches what you’ve told us about your goals and finances.',
    unsuitable_description_text:
      'It doesn’t match what you’ve told us about your goals and finances. The choice is yours.',
    suitable_text: 'This portfolio suits you',
    unsuitable_text: 'This portfolio may not suit you',
    reasons_caption: 'Why?',
    other_portfolios_cta: 'See suitable portfolios',
    proceed_anyway_cta: 'Choose it anyway',
    create_portfolio_high_risk_text:
      'This portfolio may not suit you. Are you sure that you want to choose it?',
    proceed_cta: 'Continue',
    back_cta: 'Go back',
    success_text: 'Portfolio created',
    suitability_reasons: {
      AGE: { messageText: 'You’re close to retirement, so you may need this money soon.' },
      RISK_APPETITE: { messageText: ABOVE_RISK },
      TIME_HORIZON: {
        messageText: 'You’ll need this money sooner than this portfolio needs to grow.',
      },
      EMPLOYMENT_STATUS: { messageText: 'You have no regular income at the moment.' },
      MORE_THAN_HALF_ASSETS: { messageText: MORE_THAN_HALF },
      OTHER_ASSETS: { messageText: 'You have few other savings to fall back on.' },
      FINANCIAL_COMMITMENTS: { messageText: SAVE_FIRST },
      ANNUAL_INCOME_AND_LIQUID_ASSETS: {
        messageText: 'This portfolio is large compared with your income and savings.',
      },
      NO_WARNINGS: { messageText: 'Nothing speaks against this portfolio.' },
    },
    reason_details_title: 'Why this matters',
    reason_details_cta: 'More about this: {{reason}}',
    reason_details: {
      AGE: 'Markets can take years to recover from a fall. The closer you are to retirement, the less time you have to wait.',
      RISK_APPETITE:
        'This portfolio can fall further than you’ve told us you’re comfortable with. Selling during a fall makes the loss permanent.',
      TIME_HORIZON:
        'If markets are down when you need the money, you may get back less than you put in.',
      EMPLOYMENT_STATUS:
        'Without a regular income, you may have to sell at a bad time to pay for everyday needs.',
      MORE_THAN_HALF_ASSETS:
        'With most of your wealth in one portfolio, a single fall affects all of your finances.',
      OTHER_ASSETS:
        'Other savings let you meet an unexpected expense without selling your investments.',
      FINANCIAL_COMMITMENTS:
        'When most of your income goes on expenses and repayments, a loss is hard to absorb. Build an emergency fund first.',
      ANNUAL_INCOME_AND_LIQUID_ASSETS:
        'A loss could take a long time to make up from your income and savings.',
    },
    portfolio_suitable_reasons: {
      AGE: { messageText: 'You have time until retirement to let your money grow.' },
      RISK_APPETITE: { messageText: 'Its risk matches what you’re comfortable with.' },
      TIME_HORIZON: { messageText: 'You have enough time to sit out ups and downs.' },
      EMPLOYMENT_STATUS: { messageText: EMPLOYED },
      MORE_THAN_HALF_ASSETS: { messageText: 'You’re keeping enough money aside.' },
      OTHER_ASSETS: { messageText: 'You have other savings to fall back on.' },
      FINANCIAL_COMMITMENTS: { messageText: 'You save enough of your income.' },
      ANNUAL_INCOME_AND_LIQUID_ASSETS: {
        messageText: 'Its size fits your income and savings.',
      },
      NO_WARNINGS: { messageText: 'Nothing speaks against this portfolio.' },
    },
    select_cta: 'Choose',
    selection_title: 'Portfolios that suit you',
    selection_description_text: 'These match what you’ve told us about your goals and finances.',
    none_suitable_title: 'No portfolio matches your answers',
    none_suitable_text: 'Go back to choose one anyway, or talk to us about your goals.',
  },
  recommender_suitability_intro: {
    title_text: 'Hi {{name}}, a few questions first',
    desc_text: 'They help us tell you whether a portfolio suits you. It takes about a minute.',
    next_cta: 'Let’s start',
  },
  recommender_suitability_screen: {
    page_title_text: 'About you',
    liquid_assets_tooltip_title: 'Net liquid assets',
    liquid_assets_tooltip_text:
      'Your cash and whatever you can sell quickly, such as stocks and funds, less what you owe. Your home doesn’t count.',
  },
  trade_blocked_user_screen: {
    title_text: 'Brokerage isn’t available to you',
    description_text:
      'You can’t trade or add funds at the moment. What you hold is safe. Call us to find out more.',
    number_text: CONTACTS.sg.SUPPORT_WHATSAPP_NUMBER,
    go_to_wealth_cta: 'Go back',
  },
  options: {
    risk_modal: {
      title_text: 'Options may not suit you',
      body_text:
        'Your answers don’t match the risk of options. Redo the check if something has changed, or <Email>email us</Email>.',
      body_car_text:
        'You need to pass the <CARComponent>customer account review</CARComponent> before you can trade options. Questions? <Email>Email us</Email>',
      redo_cta: 'Redo check',
      explore_cta: 'Explore stocks',
    },
    sign_contract_screen: {
      title: 'Options agreement',
      agreements_caption_text: 'By signing, you agree to the following:',
      options_text:
        'I understand that options are risky and that I can lose all the money that I invest in them.',
      sign_cta: 'Sign and continue',
      success_text: 'You can trade options now',
    },
    kyc_screen: {
      liquidity_options: {
        VERY_IMPORTANT: 'At any time',
        SOMEWHAT_IMPORTANT: 'Within a few years',
        NOT_IMPORTANT: 'Not in the foreseeable future',
      },
      experience_options: {
        NONE: 'Never',
        LESS_THAN_ONE_YEAR: 'Less than 1 year',
        ONE_TO_FIVE_YEARS: '1 to 5 years',
        MORE_THAN_FIVE_YEARS: 'More than 5 years',
      },
      objective_options: {
        PRESERVE_WEALTH: 'Preserve my wealth',
        GENERATE_INCOME: 'Earn an income',
        GROWTH: 'Grow my wealth',
        MARKET_SPECULATION: 'Speculate on the market',
      },
      risk_options: {
        CONSERVATIVE: { title: 'Conservative', description: 'I want to keep what I invest.' },
        MODERATE: { title: 'Moderate', description: 'I accept some losses for higher returns.' },
        SIGNIFICANT_RISK: {
          title: 'Significant',
          description: 'I can afford to lose all that I invest.',
        },
      },
      horizon_options: {
        LESS_THAN_ONE_YEAR: 'Less than 1 year',
        ONE_TO_TWO_YEARS: '1 to 2 years',
        THREE_TO_FIVE_YEARS: '3 to 5 years',
        SIX_TO_TEN_YEARS: '6 to 10 years',
        MORE_THAN_TEN_YEARS: 'More than 10 years',
      },
      marital_options: {
        SINGLE: 'Single',
        MARRIED: 'Married',
        DIVORCED: 'Divorced',
        WIDOWED: 'Widowed',
      },
      banner_text: 'Our US broker must ask these questions before you can trade options.',
      net_worth_label: 'All that you own less all that you owe, in SGD',
      objective_label: 'Choose all that apply',
      risk_items: [
        {
          caption: 'Buying options',
          body: 'An option can expire worthless. You then lose all that you paid for it.',
        },
        {
          caption: 'Selling options',
          body: 'You may have to buy or sell the shares at a price far from the market.',
        },
      ],
      risk_tooltip_title: 'The risks of options',
      title: 'About you and options',
      net_worth_title: 'Net worth',
      liquidity_title: 'When might you need this money?',
      stock_experience_title: 'How long have you traded stocks?',
      option_experience_title: 'How long have you traded options?',
      objective_title: 'What do you want to achieve?',
      risk_title: 'How much risk are you comfortable with?',
      horizon_title: 'How long do you want to invest?',
      marital_title: 'Marital status',
      select_text: 'Select',
      required_text: 'Required',
      required_for_option_text: 'Options are only for people who also want to speculate',
      non_conservative_risk_text: 'Options don’t fit a conservative risk level',
      next_cta: 'Next',
    },
  },
  brand_refresh: {
    cka_car_refresh: {
      cka_title: 'Customer knowledge assessment',
      car_title: 'Customer account review',
    },
    assessment_screen: {
      title: 'Assessments',
      cka_caption: 'Customer knowledge assessment',
      cka_description: 'For complex funds and portfolios',
      car_caption: 'Customer account review',
      car_description: 'For complex products on an exchange',
      w8ben_caption: 'Form W-8BEN',
      w8ben_description: 'For holding US securities',
      passed_text: 'Passed',
      not_passed_text: 'Not passed',
      due_text: 'Review due',
      signed_text: 'Up to date',
      intro_text: 'Keep these up to date, and answer again when something has changed.',
      nothing_due_text: 'There is nothing for you to review here.',
    },
    assessment_userinfo_screen: {
      title: 'Review your details',
      personal_details_text: 'Personal details',
      legal_name_label: 'Legal name',
      citizenship_label: 'Citizenship',
      dob_label: 'Date of birth',
      residence_text: 'Residence',
      tax_residency_text: 'Tax residency',
      country_label: 'Country / region',
      tin_label: 'TIN',
      not_applicable_text: 'Not applicable',
      note_text: 'Is something wrong? <link>Contact us</link> before you continue.',
      next_cta: 'Next',
    },
    assessment_contract_screen: {
      title: 'Form W-8BEN',
      description_text:
        'The US tax authority asks for these details from everyone who holds US securities.',
      declaration_text:
        '<b>Under penalties of perjury</b>, I declare that the details I have reviewed are true, correct and complete, and that:',
      points: [
        'I am the beneficial owner of all the income that this form relates to.',
        'I am not a US person.',
        'The income is not connected with a trade or business in the United States, or is exempt under a tax treaty.',
        'This form may be given to any withholding agent that receives or pays my income.',
        'I will submit a new form within 30 days if any of this stops being true.',
      ],
      signature_text: 'By signing, I, <b>{{name}}</b>, give my electronic signature to this form.',
      reference_text:
        'Read the IRS’s page <form>about Form W-8BEN</form>, or <help>why you have to submit it</help>.',
      sign_cta: 'Sign',
      success_text: 'Form W-8BEN signed',
    },
    accredited_screen: {
      terms_title: 'Terms',
      last_page_label: 'Go to the last page',
      learn_more_cta: 'Learn more',
      title_text: 'Accredited investor',
      pre_qualified_flow: {
        cta: 'Opt in',
        confirm_text: 'I accept less protection and agree to the <link>terms</link>.',
      },
      non_pre_qualified_flow: {
        description: 'Show us that you qualify and get access to more.',
        cta: 'Apply',
        confirm_text: 'By applying, you agree to the <link>terms</link>.',
      },
      accredited_investor_opt_in_modal: {
        accredited_investor_opt_in_title_text: 'Thank you',
        accredited_investor_opt_in_text: 'If you chose a time, we’ll call you then.',
        primary_action_cta: 'Okay',
      },
      status_page: {
        title: 'Your application',
        doc_under_review: 'Under review',
        doc_under_review_description: 'We’re looking at your application.',
        doc_approved: 'Approved',
        doc_approved_description: 'You’re an accredited investor now.',
        doc_rejected: 'Not approved',
        doc_rejected_description:
          'Your documents don’t show that you meet any of the criteria below. To apply again, talk to us.',
        review_text: 'Review',
        review_description_text: 'This takes up to 2 business days.',
        qualification_text: 'Qualification',
        qualification_description_text: 'You’ll see the outcome here.',
        contact_text: 'Questions? Talk to us',
        explore_cta: 'Explore portfolios',
      },
      document_category_screen: {
        description: 'Meeting one of these is enough. You’ll upload proof next.',
        protection_title: 'Less protection',
        protection_text:
          'The law assumes that you can judge risks yourself. Products can be offered to you without a prospectus, and some rules on advice and disclosure no longer apply. You can opt out again by contacting us.',
        header: 'How do you qualify?',
        financial_asset: {
          title: 'Financial assets',
          description: 'More than S$1 million, less what you owe',
          points: ['Bank or brokerage statements from the past 3 months'],
        },
        annual_income: {
          title: 'Annual income',
          description: 'At least S$300,000 in the past 12 months',
          points: ['Tax assessment, or payslips and employment letter'],
        },
        net_asset: {
          title: 'Personal assets',
          description: 'More than S$2 million, of which your home counts up to S$1 million',
          points: ['Statements and a valuation of your home'],
        },
        disclaimer: 'Accredited investors have <link>less protection</link> under the law.',
        next_cta: 'Next',
      },
      document_upload_screen: {
        invested_text: 'Already with Ovra',
        category_text: 'You qualify by',
        points_title: 'What we need',
        common_points: [
          'Your full name on every document',
          'Up to {{limit}} files: JPG, PNG, HEIC or PDF',
        ],
        limit_text: 'You can add up to {{limit}} documents',
        wait_text: 'You can submit once all uploads have finished.',
        header: 'Upload your documents',
        browse_text: 'Choose documents',
        more_text: 'Add more',
        submit_cta: 'Submit documents',
      },
    },
  },
  general: { ...yesNo },
  at: {
    update_car_data_screen: { screen_caption: 'Customer account review' },
    options: {
      first_kyc_screen: {
        title: 'Trade US options',
        description:
          'Act on where you think a stock is going, or protect the shares that you hold. Apply once: a customer account review, eight questions and an agreement.',
        start_cta: 'Get started',
        resume_cta: 'Continue application',
        popup_modal: {
          heading: 'Ready for options?',
          body_text:
            'Answer a few questions first.<br/>Options are risky and not for everyone. <linkText>Contact us</linkText>',
          lets_go: 'Let’s go',
        },
      },
    },
  },
};
