import type { TimelineStep } from '@/store/portfolio/records';
import type { Text } from '@backend/fixtures/catalogue/offers';
import { say, sayText } from '@backend/fixtures/reference/say';
import { written } from '@backend/world/core/money';
import { isOver, type Movement } from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';

/** Said of what is done as of what is to come. */
const stepsOf = (
  money: string,
  place: string,
): { status: string; title: Text; message: Text }[] => [
  {
    status: 'Received',
    title: ['Requested', '已提交'],
    message: [
      `We have received your request: ${money} to “${place}”.`,
      `我們已收到你的指示：將 ${money} 轉至「${place}」。`,
    ],
  },
  {
    status: 'Frozen',
    title: ['Processing', '處理中'],
    message: [`We sell investments for ${money}.`, `我們賣出價值 ${money} 的投資。`],
  },
  {
    status: 'Processing transfer',
    title: ['Transferring', '轉賬中'],
    message: [`We send ${money} to “${place}”.`, `我們將 ${money} 轉至「${place}」。`],
  },
  {
    status: 'Completed',
    title: ['Transferred', '已轉賬'],
    message: [`${money} arrives at “${place}”.`, `${money} 存入「${place}」。`],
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
      '你的銀行未有接納此筆付款。你的資金仍然安全，我們會於明天再試。',
    ),
  }),
};

const inDays = (customer: Customer, days: number) =>
  say(
    customer,
    `In about ${days} business ${days === 1 ? 'day' : 'days'}`,
    `約 ${days} 個工作天後`,
  );

/** What holds it up where it is now. */
export const troubleOf = (
  customer: Customer,
  movement: Movement,
): Pick<TimelineStep, 'delayMessage' | 'paymentFailedMessage'> | undefined =>
  movement.trouble && !isOver(movement) ? troubles[movement.trouble](customer) : undefined;

/** The steps of money that leaves a portfolio for `place`; `status` names the one that it has reached. */
export function timelineOf(
  customer: Customer,
  status: string,
  movement: Movement,
  place: string,
): TimelineStep[] {
  const { amount, currency } = movement;
  const steps = stepsOf(`${currency} ${written(amount)}`, place);
  const reached = steps.findIndex((step) => step.status === status);
  const now = reached === steps.length - 1 ? steps.length : reached;
  return steps.map((step, index) => ({
    status: step.status,
    displayedStatus: sayText(customer, step.title),
    message: sayText(customer, step.message),
    timelineStatus: index < now ? 'Completed' : index === now ? 'Processing' : 'Upcoming',
    ...(index > now && { eta: inDays(customer, index - now) }),
    ...(index === now && troubleOf(customer, movement)),
  }));
}
