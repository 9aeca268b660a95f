/** The brokerage's goal. Only Australia has one; Singapore sees that it isn't offered. */
export const goals = {
  at: {
    goals_screen: {
      overview_tab: 'Overview',
      investments_tab: 'Investments',
      add_investments_cta: 'Add investments',
      add_new_cta: 'Buy something new, then link it',
      manage_goal_text: 'Manage goal',
      no_goal_description: 'Set a goal, see how to get there and follow your progress.',
      nothing_held_text: 'You hold no investments yet',
      nothing_held_description: 'Find something that suits the time until your goal.',
      explore_cta: 'Explore investments',
      not_offered_text: 'Goals aren’t available to you yet',
      not_offered_description: 'Meanwhile, see what else you can invest in.',
    },
    goal_based_investing: {
      progress_text: 'Progress towards your goal',
      goal_progress_text: 'Your progress',
      tracking_texts: {
        ON_TRACK: 'You’re on track to reach your goal.',
        INTERMEDIATE: 'You’re close. A little more would bring you on track.',
        OFF_TRACK: 'Your plan doesn’t lead to your goal yet.',
      },
      reached_text: 'You’ve reached your goal.',
      past_value_text: 'Value so far',
      review_goal_cta: 'Review goal',
      name_label: 'Name of your goal',
      name_error: 'Give your goal a name',
      rate_text: '{{value}}% p.a.',
      advanced_options: {
        title: 'Advanced options',
        labels: { expectedReturn: 'Expected return', inflationRate: 'Inflation' },
        save_cta: 'Save',
        set_default_cta: 'Set to default',
      },
      off_track_modal: {
        out_of_reach_description: 'Try a smaller target, more time or a larger investment.',
        create_anyway_cta: 'Create it as it is',
        save_anyway_cta: 'Save it as it is',
      },
      summary_screen: {
        on_track_text: 'This plan leads to your goal.',
        disclaimer_title: 'Please note',
        back_cta: 'Change the plan',
      },
      success_screen: {
        saved_title: 'Goal saved',
        smart_baskets_cta: 'Invest in baskets',
        other_assets_cta: 'Invest in other assets',
      },
    },
  },
};
