/*
 * Supplies the English wording for the whole life of an order: choosing its type, filling in and
 * checking the form, confirming, success, tracking, cancelling, recurring buys and options.
 * Sentences needed in several places are constants, and small helper types describe the groups
 * that are looked up by order type, side, asset class or exchange. These feed the one exported
 * table, which is built once when the module loads. The imported enum members and asset classes
 * serve as its keys, and `CONVERSION_FEE` is written into two sentences at that moment. Names in
 * double braces stay in the text for the displaying code to fill.
 */
import {
  CONVERSION_FEE,
  OrderSideEnum,
  OrderStatusEnum,
  ParsedOrderTypeEnum,
  RecurringBuyTypeEnum,
} from '@/constants/money';
import {
  type AssetClass,
  CRYPTO,
  DERIVATIVE,
  EQUITY,
  type ExchangeEnum,
  OptionStatusEnum,
  SecurityTypeEnum,
} from '@/constants/trade';

/**
 * Gives a text, or a group of texts, for each side of an order, where either side may be absent.
 * The gaps are real: recurring and basket entries below have `BUY` but no `SELL`, so a lookup by
 * side can yield undefined and the reader has to handle that. The table writes the keys as the
 * plain names `BUY` and `SELL`, which type-checks in the annotated constants only while
 * `OrderSideEnum` covers those names. The labels in `order_direction_value_text` use small letters
 * and do not go through this type.
 */
type BySide<Text> = Partial<Record<OrderSideEnum, Text>>;
/**
 * Gives an entry for each order type that a group supports. `Partial` is needed because no group
 * using it covers the full enum: options have only `MARKET_SHARE` and `LIMIT`, and baskets have no
 * `STOP`. A reader must therefore check for undefined before going one level deeper. What lies
 * below differs by use: the help texts continue with a side, while the order type chooser already
 * has the side above it and continues with an asset class.
 */
type ByOrderType<Text> = Partial<Record<ParsedOrderTypeEnum, Text>>;

/**
 * Shapes one help text about an order type. It is the innermost level of `modal_content` and
 * `derivative_modal_content`, reached by order type and then side. Neighbouring entries such as
 * `estimated_value` and `gtc` have the same two fields but are not declared with this type, so a
 * field added here would not be demanded of them.
 */
interface Help {
  /**
   * Required, so an entry that exists can be shown with a heading. It often repeats across sides,
   * as 'Stop order' does for buying and selling, so it cannot serve to tell the entries apart.
   */
  title: string;
  /**
   * Optional in the type although the `Help` entries below do have one. Code that reads it gets
   * `string | undefined` and must cope with a heading that stands alone; in return, an entry
   * without an explanation can be added without changing the type.
   */
  description?: string;
}

/**
 * Shapes one choice in `order_type_modal`, found by side, then order type, then asset class. For
 * example, `BUY`, `LIMIT` and `EQUITY` lead to 'Limit order' with 'Buy at your price or lower'.
 * The explanation can sit in either of two optional fields, one general and one divided by
 * exchange, and the type does not insist on either. A reader therefore has to look at both and
 * accept that neither may hold a text.
 */
interface OrderTypeTexts {
  /**
   * Required, and it depends on the asset class as well as the order type: `MARKET_SHARE` reads
   * 'Market order, by quantity' for shares and coins but just 'Market order' for derivatives,
   * which have no by-amount entry to be told apart from.
   */
  label_text: string;
  /**
   * Holds the explanation when it is the same on each exchange. The odd-lot entries leave it out
   * because their wording depends on the exchange, so a reader that knows only this field would
   * show nothing for them.
   */
  description_text?: string;
  /**
   * Holds the explanation by exchange, for order types whose rule differs between markets. The
   * odd-lot entries fill in just `SG` and `HK`: the first names a range, 1 to 99 shares, while the
   * second says 'less than a board lot' without a number. A lookup for another exchange gives
   * undefined, and those entries have no `description_text` to fall back on, so offering odd lots
   * on a further exchange means adding its text on both the buy and the sell side.
   */
  exchange_specific_description_text?: Partial<Record<ExchangeEnum, string>>;
}

/**
 * Shared by the help text for buying by amount and by the `MARKET_VALUE` choices for shares and
 * for coins, so these three places stay alike when it is edited. The matching sentence for selling
 * has no constant: it is written out in the same three places, and a change there has to be made
 * in each. The minimum is mentioned without a figure because the text takes no placeholder; the
 * form's own messages, such as `amount_min_trade_error`, name the amount.
 */
const BUY_BY_VALUE =
  'Buy a specific dollar amount of this asset at the market price (minimum amount applies)';
/**
 * Explains 'good till cancelled' in the help texts, beside the choice in the order form and in the
 * banner after an order is placed. The days count from placing the order: one placed on 1 March
 * would end on 31 March. The sentence only describes the limit and does not set it, so it has to
 * agree with the expiry that is really applied. The review step has its own shorter wording,
 * `gtc_text`, with the number 30 typed in again; a new period must be entered there too.
 */
const GTC_30_DAYS =
  'Your order is cancelled 30 days after you place it if it hasn’t been executed or cancelled before.';
/**
 * Shared by the help text for the price and by the tooltip beside the market price in the order
 * review, so that the customer reads the same explanation before and during the review. It states
 * that the price on display already contains a buffer. It therefore fits only next to a price
 * worked out that way; beside a raw market quote it would be wrong. It names no size for the
 * buffer, so a different size needs no new wording. The basket help for odd-lot market orders has
 * its own text instead.
 */
const PRICE_BUFFER =
  'The market price shown includes a small buffer, since prices move. Your order is executed at the best possible price.';
/**
 * Becomes `bought_by_value_text` on the success screen. Sign and amount stand side by side without
 * a space, so the amount must come without a currency: with 'S$' and '50' the first highlighted
 * part reads 'S$50 worth'. Passing 'S$50' as the value would print the sign twice. The tag
 * `highlight` occurs twice, around the amount and around the ticker with its brackets, so the code
 * that styles it has to handle a repeated tag. The name stays outside both pairs.
 */
const BOUGHT_BY_VALUE =
  'Your market order to buy <highlight>{{currencySign}}{{value}} worth</highlight> of {{name}} <highlight>({{ticker}})</highlight> has been placed';
/**
 * Differs from the buying sentence in one word and takes the same four values and the same tag, so
 * the success screen can fill either one with the same data. Keep the two in step: a placeholder
 * renamed in just one of them would stay unfilled when the caller passes the old name. They are
 * two full sentences, not one with a slot for the verb, so each can be reworded or translated as a
 * whole.
 */
const SOLD_BY_VALUE =
  'Your market order to sell <highlight>{{currencySign}}{{value}} worth</highlight> of {{name}} <highlight>({{ticker}})</highlight> has been placed';

/**
 * Explains market orders placed by quantity. The same object is used twice in the table, for
 * single assets and for derivatives under `MARKET_SHARE`, so an edit here changes both, and code
 * that altered one at run time would alter the other as well. That is why the wording says 'you
 * buy' and 'you sell' without mentioning shares or contracts. Orders by amount have their own
 * texts under `MARKET_VALUE`. The annotation makes the compiler check the keys and fields here,
 * more strictly than the type assertions further down do.
 */
const marketHelp: BySide<Help> = {
  BUY: { title: 'Market order', description: 'You buy at the best price available right now.' },
  SELL: { title: 'Market order', description: 'You sell at the best price available right now.' },
};
/**
 * Explains limit orders for single assets and for derivatives, again as one object used in both
 * places. The two sides mirror each other and must not be swapped: with a limit of 10, a buy can
 * be executed at 10 or 9.90 but not at 10.10, while a sell can be executed at 10 or 10.10 but not
 * at 9.90. 'Or not at all' tells the customer that such an order may never be filled. Odd-lot
 * limit orders state the same rule in texts of their own, so a change of wording here does not
 * reach them.
 */
const limitHelp: BySide<Help> = {
  BUY: {
    title: 'Limit order',
    description: 'You buy at your limit price or lower, or not at all.',
  },
  SELL: {
    title: 'Limit order',
    description: 'You sell at your limit price or higher, or not at all.',
  },
};

/**
 * The `as` assertions let lookups use variable keys but hide gaps: a security type missing from
 * `modal_content` would go unreported, and `SELL` for a basket is undefined. `${CONVERSION_FEE}`
 * is filled at load, so 0.5 would give '0.5%', while double braces wait for display. Joins need
 * care: `next_order_on_text` ends in a space for the date, and in `recurring_success_text`
 * `{{timeLine}}` touches `{{interval}}`, so it must bring its own space. `cashback_value_text` has
 * no percent sign, so the value must include it. Two statuses share 'Partly filled', so a label
 * cannot be turned back into its status.
 */
export const tradeOrders = {
  brand_refresh: {
    trade_screen: {
      learn_more: {
        modal_content: {
          [SecurityTypeEnum.INDIVIDUAL]: {
            [ParsedOrderTypeEnum.MARKET_VALUE]: {
              BUY: { title: 'Buy by amount', description: BUY_BY_VALUE },
              SELL: {
                title: 'Sell by amount',
                description: 'Sell a specific dollar amount of this asset at the market price',
              },
            },
            [ParsedOrderTypeEnum.MARKET_SHARE]: marketHelp,
            [ParsedOrderTypeEnum.LIMIT]: limitHelp,
            [ParsedOrderTypeEnum.STOP]: {
              BUY: {
                title: 'Stop order',
                description:
                  'Once the price rises to your trigger price, we buy at the market’s price, which can be higher.',
              },
              SELL: {
                title: 'Stop order',
                description:
                  'Once the price falls to your trigger price, we sell at the market’s price, which can be lower.',
              },
            },
            [ParsedOrderTypeEnum.ODD_LOT_LIMIT]: {
              BUY: {
                title: 'Odd-lot order',
                description: 'You buy fewer shares than a board lot, at your limit price or lower.',
              },
              SELL: {
                title: 'Odd-lot order',
                description:
                  'You sell fewer shares than a board lot, at your limit price or higher.',
              },
            },
            [ParsedOrderTypeEnum.RECURRING_MARKET_VALUE]: {
              BUY: {
                title: 'Recurring buy',
                description:
                  'You invest the same amount regularly, at the market price of the day.',
              },
            },
          },
          [SecurityTypeEnum.BASKET]: {
            [ParsedOrderTypeEnum.MARKET_VALUE]: {
              BUY: {
                title: 'Buy a basket',
                description:
                  'Your amount is split over the basket’s assets by their target weights.',
              },
            },
            [ParsedOrderTypeEnum.ODD_LOT_MARKET]: {
              BUY: {
                title: 'Buy a basket',
                description:
                  'Your amount is split over the basket’s assets by their target weights.',
              },
            },
            [ParsedOrderTypeEnum.RECURRING_MARKET_VALUE]: {
              BUY: {
                title: 'Recurring buy',
                description: 'You invest the same amount in this basket regularly.',
              },
            },
          },
        } as Record<SecurityTypeEnum, ByOrderType<BySide<Help>>>,
        derivative_modal_content: {
          [ParsedOrderTypeEnum.MARKET_SHARE]: marketHelp,
          [ParsedOrderTypeEnum.LIMIT]: limitHelp,
        } as ByOrderType<BySide<Help>>,
        estimated_value: {
          title: 'Estimated value',
          description: 'The price times the number of shares, before fees.',
        },
        derivative_estimated_value: {
          title: 'Estimated value',
          description:
            'The price times the contracts times the shares in each contract, before fees.',
        },
        estimated_share: {
          title: 'Estimated shares',
          description:
            'Your amount divided by the market price. You may get slightly more or fewer.',
        },
        close_position: {
          title: 'Close your position',
          description: 'Tap <Bold>Sell all</Bold> to sell everything you hold of this asset.',
        },
        time_in_force: {
          title: 'Time in force',
          description: 'How long your order stays open.',
        },
        gtd: {
          title: 'Good for the day',
          description:
            'Your order is cancelled if it isn’t executed by the end of the trading day.',
        },
        gtc: { title: 'Good till cancelled', description: GTC_30_DAYS },
        fill_price: { title: 'Price', description: PRICE_BUFFER },
        fill_price_bundle_odd_lot_market: {
          title: 'Price',
          description: 'Odd lots trade on a market of their own, so prices may differ slightly.',
        },
      },
    },
  },
  at: {
    trade_screen: {
      buy_title: 'Buy {{ticker}}',
      sell_title: 'Sell {{ticker}}',
      slide_to_review_cta: 'Slide to review',
      slide_to_buy_cta: 'Slide to buy',
      slide_to_sell_cta: 'Slide to sell',
      continue_cta: 'Continue',
      sell_all_cta: 'Sell all',
      sell_all_market_text: 'Selling all is a market order. Your price no longer applies.',
      sell_all_suggestion_text: 'That’s nearly all you hold. <Link>Sell all instead</Link>',
      max_amount_cta: 'Max',
      limit_price_name: 'Limit price',
      estimates: {
        shares: 'Estimated shares <ValueText>{{value}}</ValueText>',
        coins: 'Estimated quantity <ValueText>{{value}}</ValueText>',
        value: 'Estimated value <ValueText>{{value}}</ValueText>',
      },
      whole_units_text:
        'We buy whole shares or lots only. The rest of the amount stays in your cash.',
      learn_more_cta: 'Learn more',
      learn_more_coachmark_text: 'Tap here to learn how this order works.',
      add_funds_cta: 'Add funds',
      market_hours_error: 'The market is closed right now',
      amount_field_label: 'Amount',
      auto_invest_amount_label: 'Amount per order',
      quantity_field_label: 'Quantity',
      contracts_field_label: 'Contracts',
      limit_field_label: 'Limit price. Market price is <ValueText>{{livePrice}}</ValueText>',
      trigger_field_label: 'Trigger price',
      estimated_shares_text: 'About {{shares}} shares',
      available_to_sell_text: 'You hold {{units}}',
      recurring_lasts_text: 'Recurring buys of {{name}} will go on.',
      partly_sellable_text: {
        orders: 'You can sell {{units}} of {{held}}. The rest is in open orders.',
        options:
          'You can sell {{units}} of {{held}}. The rest is in open orders or covers options.',
      },
      frequency_text: 'Frequency',
      time_in_force_field_label: 'Time in force',
      gtd_label: 'Day',
      gtd_info_text: 'Until the market’s day ends on {{time}}',
      gtc_label: 'Until cancelled',
      gtc_info_text: GTC_30_DAYS,
      crypto_value_field_help_text: 'Minimum <ValueText>{{currencySign}}{{value}}</ValueText>',
      min_qty_help_text: 'In steps of <ValueText>{{value}}</ValueText>',
      stock_qty_incr_help_text: 'In lots of <ValueText>{{value}}</ValueText>',
      crypto_quantity_field_help_text: 'In steps of <ValueText>{{value}}</ValueText>',
      stock_qty_incr_help_with_steps_text:
        'Quantity, in lots of {{incrementValue}} (such as {{steps}})',
      odd_lots_quantity_label: 'Quantity, from 1 to {{shares}}',
      odd_lot_disclaimer: {
        BUY: 'Limit price. Market price is <ValueText>{{livePrice}}</ValueText>. <Link>Odd lots may cost more</Link>',
        SELL: 'Limit price. Market price is <ValueText>{{livePrice}}</ValueText>. <Link>Odd lots may sell for less</Link>',
      },
      odd_lot_info_modal: {
        caption: 'About odd lots',
        description:
          'Orders below a board lot trade on a market of their own. There are fewer buyers and sellers, so prices may differ and orders may take longer.',
      },
      odd_lot_switcher: {
        to_odd_lot: {
          caption: 'Trade an odd lot?',
          description:
            'Fewer than {{lot}} shares trade on a market of their own, where prices may differ. An odd-lot order lets you set the price.',
          switch_cta: 'Switch to an odd-lot order',
        },
        to_board_lot: {
          caption: 'Make it a full lot?',
          description:
            'You’re close to a full lot of {{lot}} shares. Full lots usually trade faster and at better prices.',
          switch_cta: 'Switch to {{lot}} shares',
        },
        proceed_cta: 'Keep my order',
        to_odd_lot_text: 'Want fewer than {{shares}} shares? <Link>Trade an odd lot</Link>',
        to_board_lot_text: 'Want full lots? <Link>Place a limit order</Link>',
      },
      ucits_expanded_orders_scheduled_text:
        'Your order will be executed around {{time}}. <Link>Learn more</Link>',
      update_success_caption: 'Your recurring buy has been updated',
      basket_order_container: {
        frequency_label: 'How often',
        once_text: 'Once',
        monthly_text: 'Monthly',
        minimum_text: 'From {{minTradeValue}}',
        help_text: 'From {{minTradeValue}}, in steps of {{valueIncrement}}',
      },
      dropdown_text: {
        frequency_captions: {
          [RecurringBuyTypeEnum.MONTHLY]: 'On the same day every month',
          [RecurringBuyTypeEnum.WEEKLY]: 'On the same day every week',
          [RecurringBuyTypeEnum.BIWEEKLY]: 'On the same day every other week',
          [RecurringBuyTypeEnum.DAILY]: 'On every trading day',
        },
        frequency_caption: 'How often?',
        day_caption: 'On which day?',
        month_end_text: 'In shorter months we buy on the last day.',
      },
      frequency_sheet: {
        caption: 'How often do you want to buy?',
        day_of_week_text: 'On',
        day_of_month_text: 'On day',
        done_cta: 'Done',
      },
      penny_stock_modal: {
        caption: '{{ticker}} is a penny stock',
        description:
          'Shares with a very low price can rise or fall sharply and may be hard to sell. Fees can be a large part of a small order.',
        skip_label: 'Don’t show this for penny stocks again',
      },
      odd_lot_confirm_modal: {
        caption: 'This order may include odd lots',
        description:
          'Your amount may buy less than a board lot of some shares. These trade on a market of their own, so prices may differ and your order may take longer.',
      },
      quick_confirm_modal: {
        caption: { BUY: 'Buy {{name}}?', SELL: 'Sell {{name}}?' },
        description: 'Your order is placed as soon as you confirm.',
      },
      full_quantity_modal: { caption: 'Quantity' },
      max_trade_value_error_modal: {
        open_cta: 'About the order limit',
        description: 'For your safety, single orders are limited. Place several to trade more.',
      },
      trade_form_validations: {
        amount_generic_error: 'Enter a valid amount',
        amount_required_error: 'Enter an amount',
        amount_min_trade_error: 'Enter at least {{currencySign}}{{value}}',
        amount_more_than_sell_error: 'Enter more than {{currencySign}}{{value}}',
        max_trade_value_error: 'Enter up to {{currencySign}}{{value}}',
        max_value_error: 'That’s more than your buying power. <Link>Add funds</Link>',
        first_time_user_no_funds_error:
          'Add funds to place your first order. <Link>Add funds</Link>',
        tradable_balance_error: 'You have no cash for this order. <Link>Add funds</Link>',
        value_whole_number_error: 'Enter a whole amount',
        value_inc_error: 'Enter an amount in steps of {{currencySign}}{{value}}',
        decimal_error: 'Use up to {{count}} decimal places',
        quantity_generic_error: 'Enter a valid quantity',
        quantity_required_error: 'Enter a quantity',
        quanity_whole_number_error: 'Enter a whole number',
        quantity_lot_size_error: 'Enter full lots, such as {{examples}}',
        stock_quantity_must_be_at_least: 'Enter at least {{value}}',
        quantity_larger_than_error: 'Enter {{value}} or more',
        max_buy_shares_error: 'You can buy up to {{shares}}',
        max_buy_shares_zero_error: 'You need more cash to buy {{ticker}}',
        derivative_max_buy_shares_error: 'You can buy up to {{shares}}',
        max_sell_shares_error: 'You can sell up to {{shares}}',
        odd_lot_max_error: 'An odd lot has up to {{shares}} shares',
        quantity_step_error: 'Enter a quantity in steps of {{value}}',
        nothing_to_sell_error: 'You have no {{ticker}} to sell',
        limit_generic_error: 'Enter a valid limit price',
        limit_required_error: 'Enter a limit price',
        limit_range_error: 'Enter a price from {{currencySign}}{{min}} to {{currencySign}}{{max}}',
        limit_step_error: 'Enter a price in steps of {{currencySign}}{{value}}',
        stop_generic_error: 'Enter a valid trigger price',
        stop_required_error: 'Enter a trigger price',
        market_price_limit_error: {
          STOP: {
            BUY: 'Enter a price above {{currencySign}}{{price}}',
            SELL: 'Enter a price below {{currencySign}}{{price}}',
          },
        },
      },
      order_confirm_modal: {
        caption: 'Review your order',
        asset_in_basket_text: 'Assets in this basket',
        transaction_value_text: 'Estimated total',
        order_type_text: 'Order type',
        quantity_text: 'Quantity',
        estimated_quantity_text: 'Estimated quantity',
        amount_text: 'Amount',
        market_price_text: 'Market price',
        market_price_tooltip: PRICE_BUFFER,
        limit_price_text: 'Limit price',
        trigger_price_text: 'Trigger price',
        time_in_force_text: 'Time in force',
        gtc_text: 'Until cancelled, for up to 30 days',
        frequency_text: 'Frequency',
        execution_time_text: 'Expected on',
        trading_fee_text: 'Trading fee',
        trading_fee_tooltip:
          'What we charge for placing your order. Each asset in a basket has its own fee.',
        clearing_fee_text: 'Market charges',
        clearing_fee_tooltip:
          'Charged by the exchange, its clearing house or the authorities. We pass them on as they are.',
        cashback_text: 'Fee cashback',
        cashback_value_text: '{{percentage}}, up to {{limit}}',
        funds_used_text: 'Paid from',
        conversion_fee_text: `The rate includes our fee of ${CONVERSION_FEE}%.`,
        skip_review_label: 'Skip this review next time',
        skip_review_text: 'You can turn it on again under “Trading settings” in the menu.',
        side_text: { BUY: 'Buy', SELL: 'Sell' },
        confirm_cta: 'Confirm',
        limit_warning_text: 'Your limit price is far from the market price.',
        market_closed_text:
          'The market is closed. Your order waits until it opens, and prices may have changed by then.',
        market_opens_text:
          'The market is closed. Your order waits until it opens on {{time}}, and prices may have changed by then.',
        gtd_text: 'Day, until {{time}}',
      },
      recurring_confirm_modal: {
        amount_text: { BUY: 'to buy each time', SELL: 'to sell each time' },
        price_tooltip: 'This is the price now. Each order is executed at the price of its own day.',
        caption: 'Review your recurring buy',
        description: 'We’ll buy on each date at the market price, from your cash in the account.',
        fees_text: 'Each order has its own fees. These are what it would cost today.',
        basket_fees_text:
          'In each order, each asset has its own fee. You find the fees under “Pricing” in the menu.',
        confirm_cta: 'Confirm',
      },
    },
    buying_power_modal: {
      tooltip_label: 'About your buying power',
      reserve_text: 'Cash for open orders, for fees and for small price moves is left out.',
      cash_balance_cta: 'See your cash balance',
      title_text: 'Buying power',
      description_text: 'The cash that you can use for this order.',
      total_text: 'Total buying power',
      conversion_rate_text: 'Conversion rate',
      settled_only_text: 'Settled cash in {{currency}}',
      settled_and_unsettled_text: 'Settled and unsettled cash in {{currency}}',
      derivative_settled_only_text: 'Settled cash in {{currency}}, for options',
      derivative_settled_and_unsettled_text:
        'Settled and unsettled cash in {{currency}}, for options',
      disclaimer_text: `The rate is an estimate, before our fee of ${CONVERSION_FEE}%.`,
      learn_more_cta: 'Learn more',
    },
    trade_success_screen: {
      buy_success_caption: 'Your order to buy has been placed',
      sell_success_caption: 'Your order to sell has been placed',
      bought_by_value_text: BOUGHT_BY_VALUE,
      sold_by_value_text: SOLD_BY_VALUE,
      recurring_success_caption: 'Your recurring buy is set up',
      recurring_success_text:
        'We’ll buy {{name}} for up to {{currencySign}}{{value}} every {{interval}}{{timeLine}}.',
      basket_success_text:
        'We buy the assets in <highlight>{{name}}</highlight> as soon as the market is open.',
      basket_recurring_text: 'We’ll buy <highlight>{{name}}</highlight> for you every month.',
      estimate_warning_text:
        'These figures are estimates. You’ll find the final ones in your orders.',
      stay_funded_text: 'Keep enough cash for your next orders',
      stay_funded_cta: 'Add funds',
      view_recurring_cta: 'View all recurring buys',
      expiry_text: 'Open until',
      basket_success_caption: 'Your basket order has been placed',
      generic_success_caption: 'Your order has been placed',
      exercise_success_caption: 'Your exercise request has been placed',
      order_type_text: 'Order type',
      quantity_text: 'Quantity',
      amount_text: 'Amount',
      limit_price_text: 'Limit price',
      trigger_price_text: 'Trigger price',
      gtc_banner_text: GTC_30_DAYS,
      create_alert_text: 'Know when the price moves',
      create_alert_cta: 'Create a price alert',
      view_orders_cta: 'View orders',
      home_cta: 'Back to home',
    },
    home_screen: {
      odd_lots_intro_modal: {
        caption: 'Odd lots are here',
        description_text:
          'Buy or sell fewer than 100 shares of Singapore stocks, from a single share.',
        try_odd_lots_cta: 'Try it now',
      },
    },
    order_type_modal: {
      title_text: 'Choose an order type',
      buy_tab: 'Buy',
      sell_tab: 'Sell',
      BUY: {
        [ParsedOrderTypeEnum.MARKET_VALUE]: {
          [EQUITY]: { label_text: 'Market order, by amount', description_text: BUY_BY_VALUE },
          [CRYPTO]: { label_text: 'Market order, by amount', description_text: BUY_BY_VALUE },
        },
        [ParsedOrderTypeEnum.MARKET_SHARE]: {
          [EQUITY]: {
            label_text: 'Market order, by quantity',
            description_text: 'Buy a number of shares at the market price',
          },
          [CRYPTO]: {
            label_text: 'Market order, by quantity',
            description_text: 'Buy a number of coins at the market price',
          },
          [DERIVATIVE]: {
            label_text: 'Market order',
            description_text: 'Buy contracts at the market price',
          },
        },
        [ParsedOrderTypeEnum.LIMIT]: {
          [EQUITY]: {
            label_text: 'Limit order',
            description_text: 'Buy at your price or lower',
          },
          [CRYPTO]: { label_text: 'Limit order', description_text: 'Buy at your price or lower' },
          [DERIVATIVE]: {
            label_text: 'Limit order',
            description_text: 'Buy at your price or lower',
          },
        },
        [ParsedOrderTypeEnum.STOP]: {
          [EQUITY]: {
            label_text: 'Stop order',
            description_text: 'Buy once the price rises to your trigger price',
          },
        },
        [ParsedOrderTypeEnum.ODD_LOT_LIMIT]: {
          [EQUITY]: {
            label_text: 'Odd-lot order',
            exchange_specific_description_text: {
              SG: 'Buy 1 to 99 shares at your price or lower',
              HK: 'Buy less than a board lot at your price or lower',
            },
          },
        },
      } as ByOrderType<Partial<Record<AssetClass, OrderTypeTexts>>>,
      SELL: {
        [ParsedOrderTypeEnum.MARKET_VALUE]: {
          [EQUITY]: {
            label_text: 'Market order, by amount',
            description_text: 'Sell a specific dollar amount of this asset at the market price',
          },
          [CRYPTO]: {
            label_text: 'Market order, by amount',
            description_text: 'Sell a specific dollar amount of this asset at the market price',
          },
        },
        [ParsedOrderTypeEnum.MARKET_SHARE]: {
          [EQUITY]: {
            label_text: 'Market order, by quantity',
            description_text: 'Sell a number of shares at the market price',
          },
          [CRYPTO]: {
            label_text: 'Market order, by quantity',
            description_text: 'Sell a number of coins at the market price',
          },
          [DERIVATIVE]: {
            label_text: 'Market order',
            description_text: 'Sell contracts at the market price',
          },
        },
        [ParsedOrderTypeEnum.LIMIT]: {
          [EQUITY]: { label_text: 'Limit order', description_text: 'Sell at your price or higher' },
          [CRYPTO]: { label_text: 'Limit order', description_text: 'Sell at your price or higher' },
          [DERIVATIVE]: {
            label_text: 'Limit order',
            description_text: 'Sell at your price or higher',
          },
        },
        [ParsedOrderTypeEnum.STOP]: {
          [EQUITY]: {
            label_text: 'Stop order',
            description_text: 'Sell once the price falls to your trigger price',
          },
        },
        [ParsedOrderTypeEnum.ODD_LOT_LIMIT]: {
          [EQUITY]: {
            label_text: 'Odd-lot order',
            exchange_specific_description_text: {
              SG: 'Sell 1 to 99 shares at your price or higher',
              HK: 'Sell less than a board lot at your price or higher',
            },
          },
        },
      } as ByOrderType<Partial<Record<AssetClass, OrderTypeTexts>>>,
      order_type_modal_market_error: 'Available when the market is open',
      order_type_modal_fractional_text: 'This asset can’t be bought in fractions',
      sell_option_warning:
        'You can sell contracts that you hold, or new ones that your shares (for a call) or your cash (for a put) cover.',
      auto_invest_title_text: 'Recurring buy',
      auto_invest_description_text: 'Invest a fixed amount regularly',
    },
    crypto_disclaimer_modal: {
      title_text: 'Before you trade crypto',
      subtitle_text: 'Our crypto terms have changed. Please read them and keep in mind:',
      points: [
        {
          title: 'Prices swing sharply',
          description: 'They move day and night. You can lose all that you put in.',
        },
        {
          title: 'There’s less protection',
          description: 'Compensation schemes for shares and deposits don’t cover crypto.',
        },
        {
          title: 'Your coins stay with our partner',
          description: 'You can buy and sell them here, but not move them to a wallet.',
        },
      ],
      contract_text:
        'By going on you accept the <Contract>{{agreement}}</Contract> and confirm that you’ve read the <Disclosure>risk disclosure</Disclosure>.',
      proceed_cta: 'Accept',
      back_cta: 'Back',
    },
    sign_contract_modal: {
      title_text: 'Sign the updated agreements',
      description_text: 'Our agreements have changed. Read and sign them to keep trading.',
      view_label: 'View {{title}}',
      consent_text: 'I’ve read these documents and agree to them',
      sign_cta: 'Sign',
      signed_text: 'Thank you. Your agreement has been recorded.',
    },
    trade_blocked_modal: {
      title_text: 'You can’t trade right now',
      message_text:
        'Trading is blocked on your account. Email <Email>{{email}}</Email> and we’ll help you.',
    },
    orders_screen: {
      orders_details_caption: 'Orders',
      open_tab: 'Open',
      past_tab: 'Past',
      left_col_header_text: 'Asset | Order',
      right_col_header_text: 'Status | Date',
      empty_open_title: 'No open orders',
      empty_past_title: 'No past orders',
      empty_description: 'Orders that you place will show here.',
      empty_filtered_description: 'None match your filter. Change it to see more.',
      explore_cta: 'Explore markets',
      error_text: 'We couldn’t load your orders. Please try again.',
      filter_modal: {
        title: 'Filter',
        description: 'Applies to open and past orders.',
        active_label: 'Filter, in use',
        side_text: 'Side',
        type_text: 'Type',
        status_text: 'Status',
        all_text: 'All',
        individual_text: 'Single assets',
        basket_text: 'Baskets',
        reset_cta: 'Reset',
        apply_cta: 'Apply',
      },
    },
    order_card: {
      submitted_meta_text: 'Will be sent to the market on {{time}}',
      scheduled_meta_text: 'Expected to be executed on {{time}}',
      partially_filled_text: '{{filled}} filled so far',
      /** Nothing more will be. */
      filled_text: '{{filled}} filled',
    },
    order_details_screen: {
      title_text: 'Order details',
      status_text: 'Status',
      placed_text: 'Placed',
      executed_text: 'Executed',
      expected_text: 'Expected',
      expires_text: 'Expires',
      quantity_text: 'Quantity',
      filled_quantity_text: 'Filled',
      amount_text: 'Amount',
      limit_price_text: 'Limit price',
      trigger_price_text: 'Trigger price',
      executed_price_text: 'Executed price',
      time_in_force_text: 'Time in force',
      trading_fee_text: 'Trading fee',
      other_fees_text: 'Other fees',
      total_text: 'Total',
      order_id_text: 'Order ID',
      executed_value_text: 'Value filled',
      error_text: 'We couldn’t load this order. Please try again.',
      scheduled_text: 'This order has been sent to the exchange and can’t be cancelled.',
      cancel_cta: 'Cancel order',
      back_cta_text: 'Back',
      order_cancel_confirm_modal: {
        modal_title: 'Cancel order?',
        confirmation_text: 'Only what hasn’t been filled yet is cancelled.',
      },
    },
    info_modal: {
      market_executed_price: {
        caption: 'Executed price',
        description: 'The average price at which your order was filled.',
      },
      ucits_market_executed_price: {
        caption: 'Executed price',
        description:
          'UCITS orders are collected and executed together once a day. <Link>Learn more</Link>',
      },
      partially_filled_pending: {
        caption: 'Partly filled',
        description: '{{filled}} of {{total}} have been filled. The rest is still open.',
      },
      paritally_filled_cancelled: {
        caption: 'Partly filled',
        description: '{{filled}} of {{total}} were filled. The rest was cancelled.',
      },
      pending_cancellation: {
        caption: 'Being cancelled',
        description: 'We’ve asked the market to cancel your order. Parts may still be filled.',
      },
    },
    options_screen: {
      calls_tab: 'Calls',
      puts_tab: 'Puts',
      buy_text: 'Buy',
      sell_text: 'Sell',
      expiry_text: 'Expiry',
      strike_price_text: 'Strike price',
      current_price_text: 'Market price <price>{{value}}</price>',
      learn_more_cta: 'How options work',
      title_text: '{{ticker}} options',
      price_text: 'Price per share',
      empty_title: 'No contracts for this date',
      empty_text: 'They’ll show here once the exchange lists them. Choose another date.',
      error_text: 'We couldn’t load the contracts.',
      delay_text: 'Prices may lag the market. Your order may be filled at another price.',
      about_options: {
        call: {
          title: 'Call',
          description:
            'The right to buy 100 shares at the strike price, until the contract expires. It gains when the shares rise.',
        },
        put: {
          title: 'Put',
          description:
            'The right to sell 100 shares at the strike price, until the contract expires. It gains when the shares fall.',
        },
        premium: {
          title: 'Price',
          description:
            'The price, or premium, is quoted for one share. A contract at US$2.50 costs US$250 before fees.',
        },
        expiry: {
          title: 'Expiry',
          description:
            'A contract that would bring nothing at expiry ends worthless, and the buyer loses all that they paid.',
        },
        selling: {
          title: 'Selling a contract that you don’t hold',
          description:
            'You receive the premium, and may have to trade the shares at the strike price. Until then we set aside 100 shares for a call, or the cash to buy them for a put.',
        },
      },
    },
    option_details_modal: {
      volume_text: 'Volume',
      open_interest_text: 'Open interest',
      iv_text: 'Implied volatility',
      mark_text: 'Mark',
      high_text: 'High',
      low_text: 'Low',
      delta_text: 'Delta',
      gamma_text: 'Gamma',
      vega_text: 'Vega',
      theta_text: 'Theta',
      bid_text: 'Bid',
      ask_text: 'Ask',
      breakeven_text: 'Breakeven',
      max_profit_text: 'Max. profit',
      max_loss_text: 'Max. loss',
      unlimited_text: 'Unlimited',
      covered_text: 'Covered',
      profit_text: 'Profit',
      loss_text: 'Loss',
      buy_cta: 'Buy',
      sell_cta: 'Sell',
      error_text: 'We couldn’t load this contract’s figures.',
      tabs: { performance: 'Payoff', key_metrics: 'Metrics', the_greeks: 'Greeks' },
      spread_text: 'Spread {{value}}',
      per_contract_text: 'One contract',
      graph_label: 'Profit and loss at expiry, by the price of the shares',
      no_price_text: 'This contract has no price yet, so we can’t show its payoff.',
      strategies: {
        LONG_CALL: 'Long call: you gain if the shares end above {{breakeven}}.',
        LONG_PUT: 'Long put: you gain if the shares end below {{breakeven}}.',
        COVERED_CALL: 'Covered call: above {{breakeven}} the call loses what your shares gain.',
        CASH_SECURED_PUT: 'Cash-secured put: you lose if the shares end below {{breakeven}}.',
      },
      missing_shares_text:
        'You need {{needed}} {{ticker}} shares to sell this call. Buy {{missing}} first.',
      buy_shares_cta: 'Buy shares',
    },
    option_order_screen: {
      quantity_label: 'Contracts, each for {{shares}} shares',
      this_option_text: 'this option',
      covered_text: { CALL: 'Your shares cover {{units}}', PUT: 'Your cash covers {{units}}' },
      max_sell_error: 'You can sell up to {{shares}}',
      nothing_to_sell_error: {
        held: 'These contracts are being sold or exercised already',
        CALL: 'You don’t have enough free shares to cover this call',
        PUT: 'You don’t have enough cash to cover this put',
      },
    },
    option_status_labels: {
      [OptionStatusEnum.ACTIVE]: 'Active',
      [OptionStatusEnum.EXPIRED]: 'Expired',
      [OptionStatusEnum.EXERCISED]: 'Exercised',
      [OptionStatusEnum.EXERCISE_IN_PROGRESS]: 'Being exercised',
      [OptionStatusEnum.READY_FOR_EXERCISE]: 'Ready to exercise',
      [OptionStatusEnum.CLOSED]: 'Closed',
      [OptionStatusEnum.ASSIGNED]: 'Assigned',
    },
    contract_details_screen: {
      header_title: 'Contract details',
      current_value: 'Current value',
      contracts_text: 'Contracts',
      average_cost_text: 'Average cost',
      total_cost_text: 'Total cost',
      unrealised_pnl_text: 'Unrealised P&L',
      strike_price_text: 'Strike price',
      expiry_text: 'Expiry',
      breakeven_text: 'Breakeven',
      underlying_price_text: 'Price of {{ticker}}',
      exercise_cta: 'Exercise',
      buy_cta: 'Buy',
      sell_cta: 'Sell',
      options_status_description: {
        [OptionStatusEnum.ACTIVE]: 'You can sell or exercise this contract until it expires.',
        [OptionStatusEnum.EXPIRED]: 'This contract ended without being exercised.',
        [OptionStatusEnum.EXERCISED]: 'You used your right to buy or sell the shares.',
        [OptionStatusEnum.EXERCISE_IN_PROGRESS]:
          'We’ve sent your request. It takes up to one trading day.',
        [OptionStatusEnum.READY_FOR_EXERCISE]:
          'This contract is in the money. Sell or exercise it, or we pay out what it’s worth when it expires.',
        [OptionStatusEnum.CLOSED]: 'This position is closed.',
        [OptionStatusEnum.ASSIGNED]: 'The other side used its right.',
      },
      sold_contracts_text: 'Contracts sold',
      obligation_text: {
        CALL: 'You may have to sell {{shares}} shares of {{ticker}} at {{price}} each, so they are set aside. Buying the option back ends this.',
        PUT: 'You may have to buy {{shares}} shares of {{ticker}} at {{price}} each, so {{cash}} of your cash is set aside. Buying the option back ends this.',
      },
      premium_received_text: 'Premium received',
      multiplier_text: 'Shares per contract',
    },
    exercise_derivative_screen: {
      available_to_sell: 'Available',
      unit_shares: '{{units}} shares',
      contracts_text: 'Contracts',
      call_description: 'You buy {{shares}} shares of {{ticker}} at {{price}} each.',
      put_description: 'You sell {{shares}} shares of {{ticker}} at {{price}} each.',
      fee_text: 'Exercise fee',
      not_enough_cash_text: 'You don’t have enough cash to exercise this contract.',
      not_enough_shares_text: 'You don’t have enough shares to exercise this contract.',
      slide_cta: 'Slide to exercise',
      tag_text: 'Exercise',
      pay_text: 'You pay',
      receive_text: 'You receive',
      final_text:
        'The contract ends with this, and any time value left in it is lost. It takes up to one trading day.',
      nothing_to_exercise_text: 'These contracts are being sold or exercised already.',
      estimate_error_text: 'We couldn’t work out this exercise.',
    },
    recurring_buy_orders_screen: {
      title_text: 'Recurring buys',
      add_cta: 'Add',
      all_tab: 'All',
      insufficient_funds_banner: {
        caption: 'Not enough cash',
        description_text: 'Top up so that your next orders go through.',
        top_up_cta: 'Top up',
      },
    },
    recurring_buy_screen: {
      title: 'Recurring buys',
      empty_state_caption: 'Nothing here yet',
      order_text: {
        [RecurringBuyTypeEnum.MONTHLY]: 'Your monthly orders will show here.',
        [RecurringBuyTypeEnum.WEEKLY]: 'Your weekly orders will show here.',
        [RecurringBuyTypeEnum.BIWEEKLY]: 'Your biweekly orders will show here.',
        [RecurringBuyTypeEnum.DAILY]: 'Your daily orders will show here.',
      },
      learn_more_cta: 'How recurring buys work',
      not_covered_text: 'That’s more than your buying power now. Add funds before the first order.',
      options_label: 'Change {{name}}',
      edit_title: 'Edit recurring buy',
      save_cta: 'Save',
      editModal: {
        modal_header: '{{ticker}} recurring buy',
        modal_desc: 'What would you like to do?',
        edit_text: 'Edit amount or frequency',
        delete_text: 'Delete',
        skip_text: 'Skip the next order',
        delete_confirm_label: 'Delete recurring buy?',
        delete_confirm_description:
          'We’ll place no more orders for <bold>{{name}} ({{ticker}})</bold>. One that’s already open still goes ahead: you’ll find it under “Orders”. What you own stays in your account.',
        delete_success_text: 'Recurring buy deleted',
        skip_confirm_label: 'Skip the next order?',
        skip_confirm_description:
          'We won’t buy <bold>{{name}} ({{ticker}})</bold> on {{skip_date}}. Your buys resume on {{resume_date}}.',
        skip_success_text: 'Next order skipped',
      },
      learn_more_info_popup_list: [
        {
          title_text: 'When do you buy?',
          description_text: 'On the day you choose, or on the next trading day after a holiday.',
        },
        {
          title_text: 'What if I don’t have enough cash?',
          description_text:
            'We skip the order and let you know. The next one goes ahead as planned.',
        },
        {
          title_text: 'Is the whole amount invested?',
          description_text:
            'For most US assets, yes. Others are bought in whole shares or lots, and the rest stays in your cash.',
        },
        {
          title_text: 'Can I change or stop it?',
          description_text: 'Yes, at any time until the day of the order.',
        },
        {
          title_text: 'What does it cost?',
          description_text: 'The same fees as for a single order.',
        },
      ],
      experiment_button_text: 'Set up a recurring buy',
      back_to_buy: 'Back to your order',
      ready_cta: 'I’m ready',
      how_to_card: {
        cardTitle: 'How to set it up',
        steps: [
          { title: 'Choose an asset', desc: 'Search for a stock or an ETF.' },
          { title: 'Choose an amount', desc: 'A single dollar is enough for most US assets.' },
          { title: 'Choose how often', desc: 'Daily, weekly, biweekly or monthly.' },
        ],
      },
    },
    auto_invest_empty_screen: {
      why_auto_invest_caption: 'Why invest regularly?',
      auto_invest_features: [
        'You don’t need to find the right moment',
        'You buy more when prices are low',
        'Small amounts grow over time',
      ],
      faq_caption: 'Questions and answers',
      faq_description_text: 'When we buy, what it costs, how to stop',
      most_popular_caption: 'Most popular',
      most_popular_description_text: 'Choose one to start, or search for your own.',
      how_to_caption: 'How to set it up',
      how_to_description_text: 'Three short steps',
      disclaimer:
        'Investing regularly doesn’t guarantee a profit and doesn’t protect you from losses.',
    },
    general: {
      new_tag: 'New',
      /** The date follows. */
      next_order_on_text: 'Next buy on ',
      recurringBuy: {
        repetition_texts: {
          [RecurringBuyTypeEnum.MONTHLY]: '<buy>Buy</buy> on the {{day}} of every month',
          [RecurringBuyTypeEnum.WEEKLY]: '<buy>Buy</buy> every {{day}}',
          [RecurringBuyTypeEnum.BIWEEKLY]: '<buy>Buy</buy> every other {{day}}',
          [RecurringBuyTypeEnum.DAILY]: '<buy>Buy</buy> every trading day',
        },
      },
      order_direction_value_text: { buy: 'Buy', sell: 'Sell' },
      order_status_value_text: {
        [OrderStatusEnum.PENDING]: 'Pending',
        [OrderStatusEnum.PENDING_CANCELLATION]: 'Being cancelled',
        [OrderStatusEnum.SUBMITTED]: 'Submitted',
        [OrderStatusEnum.SCHEDULED]: 'Scheduled',
        [OrderStatusEnum.PARTIALLY_FILLED]: 'Partly filled',
        [OrderStatusEnum.PARTIALLY_FILLED_CANCELLED]: 'Partly filled',
        [OrderStatusEnum.PARTIALLY_EXECUTED]: 'Partly executed',
        [OrderStatusEnum.EXECUTED]: 'Executed',
        [OrderStatusEnum.EXERCISED]: 'Exercised',
        [OrderStatusEnum.CANCELLED]: 'Cancelled',
        [OrderStatusEnum.FAILED]: 'Failed',
      },
      /** As shown on cards and in the details. */
      order_type_value_text: {
        [ParsedOrderTypeEnum.MARKET_SHARE]: 'Market',
        [ParsedOrderTypeEnum.MARKET_VALUE]: 'Market',
        [ParsedOrderTypeEnum.LIMIT]: 'Limit',
        [ParsedOrderTypeEnum.STOP]: 'Stop',
        [ParsedOrderTypeEnum.ODD_LOT_LIMIT]: 'Odd-lot limit',
        [ParsedOrderTypeEnum.ODD_LOT_MARKET]: 'Odd-lot market',
        [ParsedOrderTypeEnum.RECURRING_MARKET_VALUE]: 'Recurring',
        [ParsedOrderTypeEnum.EXERCISE_DERIVATIVE]: 'Exercise',
      },
    },
  },
};
