/*
 * Builds the page on which a customer picks a time for a call. Its script posts the day and the
 * tapped button's time as JSON, then shows a confirmation or a message of failure in the page's
 * language.
 */
import { CALL_TIMES, writeCallDay } from '@backend/world/customer/calls';

import { escapeHtml, page } from './html';

/**
 * The last three texts of each language land between single quotes in the page's script. A
 * straight apostrophe there would end the string and stop the script, which the curly one in
 * “We’ll” doesn't.
 */
const texts = {
  en: {
    title: (advisor: string) => `Book a call with ${advisor}`,
    question: (day: string) => `When shall we call you on ${day}?`,
    booked: 'Booked',
    promise: (day: string) => `We’ll call you on ${day}. You find the time in your notifications.`,
    failed: 'We couldn’t book the call. Please open this page again.',
  },
  zh: {
    title: (advisor: string) => `預約與 ${advisor} 通話`,
    question: (day: string) => `你希望我們於${day}何時致電？`,
    booked: '已預約',
    promise: (day: string) => `我們將於${day}致電給你。你可在通知查看時間。`,
    failed: '未能預約，請重新開啟此頁面。',
  },
};

/** Where customers choose a time. It sends that to its own address, which says who they are. */
export function bookingPage(advisor: string, day: number, language: 'en' | 'zh'): Response {
  const { title, question, booked, promise, failed } = texts[language];
  // The reader sees the written date, while the script sends the day as the number it came in.
  const date = writeCallDay(day, language);
  // The script sends a button's text as the time, so the label has to stay exactly the entry of
  // CALL_TIMES.
  const choices = CALL_TIMES.map((time) => `<button type="button">${time}</button>`);
  return page(
    title(advisor),
    `<p>${escapeHtml(question(date))}</p>${choices.join('')}<p role="status"></p>
<script>
  const buttons = document.querySelectorAll('button');
  const setBusy = (isBusy) => buttons.forEach((button) => (button.disabled = isBusy));
  for (const button of buttons)
    button.onclick = async () => {
      setBusy(true);
      const body = JSON.stringify({ day: ${day}, time: button.textContent });
      const answer = await fetch(location.href, { method: 'POST', body }).catch(() => undefined);
      if (answer?.ok)
        document.querySelector('main').innerHTML = '<h1>${booked}</h1><p>${promise(date)}</p>';
      else document.querySelector('[role=status]').textContent = '${failed}';
      setBusy(false);
    };
</script>`,
    { language },
  );
}
