/*
 * Reports a created portfolio with its name, deposit and term as three labelled details. The
 * values come from the request body, and the deposit alone is marked as an amount.
 */
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { logPortfolioCreated } from '@/wealth/create/confirm/confirmationEvents';
import type { CreationRoad } from '@/wealth/create/confirm/params';

export const logOverviewDone = (body: CreatePortfolioRequest, road: CreationRoad) =>
  logPortfolioCreated(body, road, [
    { name: 'Label2', desc: body.name },
    { name: 'Label3', desc: body.depositOneTime, isAmount: true },
    { name: 'Label4', desc: body.maturityPeriod },
  ]);
