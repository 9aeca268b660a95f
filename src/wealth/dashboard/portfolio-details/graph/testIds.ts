/*
 * Holds the test IDs of the graph and, as a group of their own, those of the empty graph, both
 * passed through addPackage.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  GRAPH: 'PORTFOLIO_GRAPH',
  DAYS_CONTAINER: 'DAYS_CONTAINER',
  DAYS_FILTER: 'DAYS_FILTER',
  SINCE_FIRST_DEPOSITE: 'SINCE_FIRST_DEPOSITE',
  PAST_RETURNS: 'PAST_RETURNS',
  DIVIDENT_OPTION_TEXT: 'DIVIDENT_OPTION_TEXT',
});

export const emptyGraphTestIDs = addPackage({
  CONTAINER: 'empty_graph_container',
  START_DATE: 'empty_graph_start_date',
  END_DATE: 'empty_graph_end_date',
  LABEL: 'empty_graph_label',
});
