/*
 * Renders the forecast for a portfolio as a page of its own, in the customer's language.
 * futureValuePage turns the projection into a chart, a table of outcomes and two links;
 * noFutureValuePage covers the cases without a forecast. Both hand their markup to navyPage, which
 * adds the styles, the headers and the script that reports tapped links to the app.
 */
import type { Currency } from '@/constants/countries';
import { say } from '@backend/fixtures/reference/say';
import { currencySigns } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import type { Projection } from '@backend/world/managed/projection';

import { fontFaces } from './fonts';
import { escapeHtml } from './html';

/**
 * What the page needs besides the customer. The fields addFunds and overview are the addresses of
 * its two links.
 */
interface Forecast {
  name: string;
  currency: Currency;
  projection: Projection;
  firstYear: number;
  addFunds: string;
  overview: string;
}

/**
 * Units of the drawing, not pixels: the picture scales with the page.
 */
const [WIDTH, HEIGHT] = [360, 190];

function chart({ years }: Projection, label: string): string {
  // The highest amount of any year sets the scale for all the curves, so they can be compared with
  // each other.
  const top = Math.max(...years.map(({ high }) => high));
  const points = (of: 'low' | 'expected' | 'high' | 'invested') =>
    years.map((year, index) => {
      // Spreads the years over the full width: of 11 entries the first lies at 0, the sixth at 180
      // and the last at 360. It takes at least two entries, as a single one would divide by zero.
      const x = (index / (years.length - 1)) * WIDTH;
      // In SVG y grows downwards, so the amount is taken off the height. The 4 units keep the peak
      // clear of the upper edge: the top amount lies at 4.0, half of it at 97.0.
      return `${x.toFixed(1)},${(HEIGHT - (year[of] / top) * (HEIGHT - 4)).toFixed(1)}`;
    });
  // The band runs along the high curve and returns along the low one, which is reversed so that
  // the outline doesn't cross itself.
  return `<svg viewBox="0 0 ${WIDTH} ${HEIGHT}" role="img" aria-label="${label}">
  <polygon points="${[...points('high'), ...points('low').toReversed()].join(' ')}" fill="#3F74DE" opacity=".28"/>
  <polyline points="${points('invested').join(' ')}" fill="none" stroke="#EBCF9C" stroke-width="1.5" stroke-dasharray="4 4"/>
  <polyline points="${points('expected').join(' ')}" fill="none" stroke="#A8C0F0" stroke-width="2.5"/>
  <path d="M0 ${HEIGHT}h${WIDTH}" stroke="#FFFFFF" opacity=".3"/>
</svg>`;
}

/**
 * The app takes over where a link leads, so the page only passes through that address and stays ready for the next
 * tap. In a frame the history is that of the app around it: there it just tells, and never its token.
 */
const script = `<script>
  const tell = (address) => parent.postMessage({ arrivedAt: address, title: document.title }, '*');
  const here = location.href.split('?')[0];
  if (parent !== window) tell(here);
  for (const link of document.querySelectorAll('a'))
    link.onclick = (event) => {
      event.preventDefault();
      if (parent !== window) return [link.href, here].forEach(tell);
      if (location.href === link.href) return;
      history.pushState(null, '', link.href);
      setTimeout(() => history.back(), 1000);
    };
</script>`;

/**
 * The title is escaped here, but the body goes in as markup, so callers have to escape any name
 * that they put into it.
 */
function navyPage(language: string, title: string, body: string, status = 200): Response {
  const html = `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${fontFaces}
  body { font: .94rem/1.5 Montserrat, sans-serif; color: #fff; background: #091E39; margin: 0; }
  main { max-width: 30rem; margin: auto; padding: .5rem 1rem 1.5rem; }
  h1 { font: inherit; margin: 0; overflow-wrap: anywhere; }
  h1, dt, small, .axis { color: #B9C5DB; }
  strong { display: block; font: 400 min(2.25rem, 12vw)/1.3 'PT Serif', serif; }
  svg { display: block; margin-top: 1rem; }
  .axis, dl div { display: flex; justify-content: space-between; gap: 1rem; }
  .axis, small { font-size: .75rem; }
  dl div { padding: .5rem 0; border-bottom: 1px solid #FFFFFF22; }
  dl div { flex-wrap: wrap; }
  dd { margin: 0 0 0 auto; white-space: nowrap; font-variant-numeric: tabular-nums; }
  i { display: inline-block; width: 14px; margin-right: .5rem; vertical-align: middle; }
  .range { height: 10px; background: #3F74DE77; }
  .invested { border-top: 2px dashed #EBCF9C; }
  small { display: block; margin-bottom: 1rem; }
  a { display: block; margin-top: .75rem; padding: .75rem; border: 1px solid #A8C0F0; border-radius: 4px; color: #A8C0F0; font-weight: 600; text-align: center; text-decoration: none; }
  a:first-of-type { color: #091E39; background: #A8C0F0; }
</style>
<main>${body}</main>
${script}
</html>`;
  const headers = {
    'content-type': 'text/html; charset=utf-8',
    // Its address holds the customer's token.
    'referrer-policy': 'no-referrer',
    'cache-control': 'no-store',
  };
  return new Response(html, { status, headers });
}

/** For a session that has ended, or a portfolio that has nothing to grow from. */
export function noFutureValuePage(customer: Customer | undefined): Response {
  // Without a customer there is no language to go by, so this answer is in English.
  if (!customer) return navyPage('en', 'Forecast', '<p>Please log in again.</p>', 401);
  const text = say(customer, 'There is no forecast for this portfolio.', '此投資組合暫無預測。');
  return navyPage(say(customer, 'en', 'zh-HK'), text, `<p>${text}</p>`, 404);
}

export function futureValuePage(customer: Customer, forecast: Forecast): Response {
  const { currency, projection, firstYear } = forecast;
  const { monthly } = projection;
  const { end, growth } = projection;
  // The first entry is today, so 11 entries make a forecast of 10 years.
  const count = projection.years.length - 1;
  const name = escapeHtml(forecast.name);
  const words = (english: string, chinese: string) => say(customer, english, chinese);
  // Whole units are enough for a forecast: 1234.56 is shown as 1,235 after the currency's sign.
  const money = (amount: number) =>
    currencySigns[currency] + Math.round(amount).toLocaleString('en');
  // The first word of a row is a class in the styles. It draws a sample of the band or the dashed
  // line, so the table doubles as the chart's legend.
  const rows = [
    ['range', words('If markets do well', '市況向好時'), end.high],
    ['range', words('If markets do badly', '市況欠佳時'), end.low],
    ['invested', words('Without any growth', '如沒有任何增長'), end.invested],
  ] as const;
  // Starts with a comma because it continues the sentence about growth, and is used only if
  // something is added each month.
  const plan = words(
    `, and that you add ${money(monthly)} each month`,
    `，並每月存入 ${money(monthly)}`,
  );
  // Stands in for the chart where it is read aloud.
  const label = words(
    `From ${money(projection.years[0]?.expected ?? 0)} today to ${money(end.expected)}`,
    `由今天的 ${money(projection.years[0]?.expected ?? 0)} 增至 ${money(end.expected)}`,
  );
  return navyPage(
    words('en', 'zh-HK'),
    words('Forecast', '預測'),
    `<h1>${words(`“${name}” in ${count} ${count === 1 ? 'year' : 'years'}`, `「${name}」${count} 年後的預測價值`)}</h1>
<strong>${money(end.expected)}</strong>
${chart(projection, label)}
<div class="axis"><span>${words('Today', '今天')}</span><span>${firstYear + count}</span></div>
<dl>${rows.map(([mark, text, amount]) => `<div><dt><i class="${mark}"></i>${text}</dt><dd>${money(amount)}</dd></div>`).join('')}</dl>
<small>${words(
      `We assume ${growth}% growth a year after fees${monthly > 0 ? plan : ''}. A forecast is no promise: you may get back less than you put in.`,
      `假設扣除費用後每年增長 ${growth}%${monthly > 0 ? plan : ''}。預測並非保證，你取回的金額可能少於投入的本金。`,
    )}</small>
<a href="${forecast.addFunds}">${words('Add funds', '存入資金')}</a>
<a href="${forecast.overview}">${words('Back to portfolio', '返回投資組合')}</a>`,
  );
}
