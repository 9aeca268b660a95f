import type { TimelineStep } from '@/store/portfolio/records';
import type { Text } from '@backend/fixtures/catalogue/offers';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { Movement } from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';

const steps: { status: string; title: Text; message: Text }[] = [
  {
    status: 'Received',
    title: ['Requested', '已提交'],
    message: ['We have received your request.', '我們已收到你的指示。'],
  },
  {
    status: 'Frozen',
    title: ['Processing', '處理中'],
    message: ['We are selling your investments.', '我們正在賣出你的投資。'],
  },
  {
    status: 'Processing transfer',
    title: ['Transferring', '轉賬中'],
    message: ['Your money is on its way.', '資金正在途中。'],
  },
  {
    status: 'Completed',
    title: ['Transferred', '已轉賬'],
    message: ['Your money has arrived.', '資金已到賬。'],
  },
];

const troubles = {
  delayed: (customer: Customer) => ({
    delayMessage: say(
      customer,
      'This is taking a day longer because of a market holiday.',
      '由於市場假期，此步驟需要多一天。',
    ),
  }),
  'payment failed': (customer: Customer) => ({
    paymentFailedMessage: say(
      customer,
      'Your bank didn’t accept the payment. Your money is safe, and we will try again tomorrow.',
      '你的銀行未有接納此筆付款。你的資金安全無虞，我們會於明天再試。',
    ),
  }),
};

const inDays = (customer: Customer, days: number) =>
  say(
    customer,
    `In about ${days} business ${days === 1 ? 'day' : 'days'}`,
    `約 ${days} 個工作天後`,
  );

/** The steps of money that leaves a portfolio; `status` names the one that it has reached. */
export function timelineOf(
  customer: Customer,
  status: string,
  { trouble }: Movement,
): TimelineStep[] {
  const reached = steps.findIndex((step) => step.status === status);
  const now = reached === steps.length - 1 ? steps.length : reached;
  return steps.map((step, index) => ({
    status: step.status,
    displayedStatus: sayText(customer, step.title),
    message: sayText(customer, step.message),
    timelineStatus: index < now ? 'Completed' : index === now ? 'Processing' : 'Upcoming',
    ...(index > now && { eta: inDays(customer, index - now) }),
    ...(index === now && trouble && troubles[trouble](customer)),
  }));
}
