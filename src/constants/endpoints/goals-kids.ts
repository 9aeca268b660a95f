export const goalsKids = {
  GOAL_TEMPLATES: '/goals/templates',
  GOAL_DATA: '/portfolios/{{portfolioId}}/goals',
  MODIFY_GOAL: '/portfolios/{{portfolioId}}/goals',
  UPDATE_INVESTMENTS: '/portfolios/{{portfolioId}}/goals/investments',
  DELETE_GOAL: '/portfolios/{{portfolioId}}/goals',
  GET_ALL_KIDS: '/children',
} as const;
