/**
 * Wording for portfolios tagged to a child and, under `at`, for investment goals. The `goals`
 * table also fills `at.goals_screen` and `at.goal_based_investing`, down to the same modal and
 * screen names but with different keys. Both sets survive only a merge that goes to full depth,
 * and a key added to both would let one overwrite the other. `year_text` is for exactly one year
 * and `years_text` for other counts. The slot in `horizon_option_text` needs a value with its
 * unit: "12 years" gives "Take 12 years", while a bare 12 gives "Take 12".
 */
export const goalsKids = {
  kids_portfolio: {
    add_child_screen: {
      back_modal_heading: 'Leave page?',
      back_modal_message: 'Your changes may not be saved. Do you still wish to leave?',
      page_title: 'ADD CHILD',
      page_title_edit: 'EDIT CHILD’S INFO',
      add_pic_cta: 'Add child’s photo',
      edit_pic_cta: 'Edit child’s photo',
      name_input_cta: "*Child's name",
      name_placeholder_text: 'How do you summon your little one?',
      date_input_cta: 'Child’s birthday',
      date_input_placeholder_text: 'Select date',
      add_child_cta: 'Add',
      save_cta: 'Save',
      success_modal_title: 'Child added',
      success_modal_message: 'You can now tag portfolios to your child',
      edit_success_title: 'Saved',
      edit_success_message: 'Child’s info updated',
      error_modal_message: 'Please try again',
      child_delete_title: 'Removed',
      child_delete_message: 'Child’s info deleted',
    },
    tag_child_screen: {
      page_title: 'TAG PORTFOLIO TO CHILD',
      reason_title: "This is for my child's",
      notice_text:
        "Please note that this is not a trust or joint account. The suitability of the portfolios are based on your profile, and not your child's.",
      more_details_cta: 'More details',
      learn_more_cta: 'Learn More',
      save_cta: 'Save',
      modal_title: 'What you need to know',
      modal_text:
        'Tagging a portfolio to your child doesn’t create a trust account, and doesn’t mean that you hold the portfolio on trust for your child.<br/><br/>It is no joint account or joint portfolio.<br/><br/>You remain the sole beneficial owner. Your portfolios are never transferred to your child.<br/><Bold>The suitability of the portfolios is based on your profile only.</Bold>',
      selected_placeholder: 'First guitar',
      untag_text: 'Untag portfolio from child',
      untag_modal: {
        modal_title: 'Untag portfolio from child?',
        modal_body:
          'By untagging this portfolio from your child, the portfolio will remain on your dashboard as a regular one. This action doesn’t delete the portfolio.',
        untag_cta: 'Untag',
        back_cta: 'Back',
      },
      other_text: 'Others',
      notification: {
        untag_success_title: 'Success',
        untag_success_message: 'Portfolio untagged from your child',
      },
    },
    reason_config_text: {
      education_text: 'Education',
      monthly_allowance_text: 'Monthly allowance',
      first_house_text: 'First house',
      others_text: 'Others',
    },
    go_back_modal: { cancel_cta: 'No', leave_page_cta: 'Yes' },
    kids_portfolio_success_screen: {
      header_text: 'Welcome to your \nyoung investor!',
      secondary_text:
        "It's official—{{childName}}'s portfolio is all set up. Keep it growing for your little one!",
      tertiary_text:
        '<normal>You can view or edit this portfolio in </normal><italic>Managed portfolios.</italic>',
      add_funds_cta: 'Add funds',
      managed_portfolios: 'Managed portfolios',
      view_portfolios: 'View Portfolio',
    },
    manage_family_screen: {
      screen_header_caption: 'MANAGE FAMILY',
      add_child_cta: '+ Add child',
      add_another_child_cta: '+ Add another child',
      empty_desc_text: 'Your child’s investing journey starts here!',
      select_cta: 'Select',
    },
    confirm_delete_modal: {
      modal_header_text: 'Remove child from account',
      untagged_kid_desc_header_text: 'Your child’s info will be deleted.',
      untagged_kid_desc_body_text:
        'Are you sure you wish to remove {{childName}} from your account?',
      tagged_kid_desc_text:
        'Your child will be untagged from the following portfolio(s). This action does not delete the portfolios.',
      tagged_kid_bottom_text: 'Do you wish to proceed?',
      back_cta: 'Back',
      remove_cta: 'Remove',
    },
  },
  ovra_kids: {
    intro: {
      first: {
        title: 'Invest for your child',
        description: 'Start early and let time do the work.',
      },
      second: {
        title: 'Choose what it’s for',
        description: 'School, a first home or anything else.',
      },
      third: {
        title: 'It stays yours',
        description: 'You decide when your child gets the money.',
        note: 'The portfolios aren’t held on trust for your child.',
      },
      fourth: {
        title: 'Watch it grow',
        description: 'See your child’s portfolios in one place.',
      },
      start_cta: 'Start',
    },
    select_portfolio: {
      select_portfolio_cta: 'Choose a portfolio',
      description_text: 'Choose a new portfolio for your child.',
      existing_portfolio_cta: 'Tag one that I have',
    },
  },
  at: {
    select_goals_screen: {
      header: 'Goals',
      title: 'What are you investing for?',
      subtitle: 'We’ll help you get there.',
      bottom_text: 'You can change your goal at any time.',
      button_text: 'Next',
    },
    goals_screen: {
      title_text: 'Goals',
      articles_caption: 'Good to know',
      linked_investments_caption: 'Linked investments',
      nothing_linked_text: 'Nothing linked yet',
      link_assets_cta: 'Link investments',
      link_existing_cta: 'Link investments that you hold',
      unlink_cta: 'Unlink',
      edit_goal_cta: 'Edit goal',
      delete_goal_cta: 'Delete goal',
      delete_confirm_text: 'Delete this goal? Your investments stay in your account.',
      yes_cta: 'Delete',
      no_cta: 'Keep',
      update_investment_popup: {
        link_existing_text: 'Link investments to your goal',
        unlink_existing_text: 'Unlink investments from your goal',
        asset_qty_list_header_text: 'Asset | Price',
        value_list_header_text: 'Value | Qty',
        cancel_cta: 'Cancel',
        save_cta: 'Save',
      },
    },
    recurring_buy_card: {
      new_title: 'Recurring buys',
      manage_auto_invest_text: 'Invest a fixed amount regularly',
    },
    goal_based_investing: {
      monthly_progress_text: 'This month',
      invest_more_cta: 'Invest more',
      saved_so_far_caption_text: 'Invested so far',
      first_investment_title: 'Make your first investment',
      first_investment_description: 'Choose something to invest in and link it to your goal.',
      target_text: 'Target',
      horizon_text: 'Target date',
      monthly_text: 'Every month',
      create_goal_title: 'Investing for something?',
      create_goal_cta: 'Create a goal',
      projection_text: 'Projected value',
      cards: {
        goal: {
          title: 'Target amount',
          adjust_for_inflation_text: 'Adjust for inflation',
          inflation_tooltip_text:
            'Prices rise over time. We add {{value}}% a year so that your target keeps up.',
        },
        horizon: {
          title: 'Time',
          description: 'When would you like to reach it?',
          quick_tip_caption: 'Quick tip',
          year_text: '{{value}} year',
          years_text: '{{value}} years',
        },
        monthly_investment: {
          title: 'Monthly investment',
          description: 'How much can you invest every month?',
          first_investment_caption: 'First investment',
          suggested_investment_text: 'Suggested: {{value}}',
          optional_text: 'Optional',
        },
      },
      amount_range_error: 'Enter an amount from {{min}} to {{max}}',
      next_cta: 'Next',
      off_track_modal: {
        title: 'Your goal needs a little more',
        description: 'Change one of these to stay on track:',
        amount_option_text: 'Aim for {{value}}',
        horizon_option_text: 'Take {{value}}',
        monthly_option_text: 'Invest {{value}} every month',
      },
      summary_screen: {
        create_cta: 'Create goal',
        save_cta: 'Save goal',
        disclaimer_text: 'Projections are estimates. Actual returns may differ.',
      },
      success_screen: {
        title: 'Goal created',
        description: 'What you invest in counts once you link it to “{{name}}”.',
      },
    },
    info_modal: {
      goal_monthly_progress: {
        caption: 'Monthly progress',
        description: 'What you’ve invested this month in what’s linked to your goal.',
      },
    },
  },
};
