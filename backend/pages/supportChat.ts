/*
 * Renders a chat that runs wholly in the browser: the inline script greets the visitor, shows each
 * message that is sent and adds the same answer 600 milliseconds later, without a request to the
 * backend.
 */
import { page } from './html';

/**
 * The script puts `hello`, `customer` and `answer` between single quotes, so a straight apostrophe
 * in one of them would end the string early and stop the script.
 */
const words = {
  en: {
    title: 'Support chat',
    // Used in place of `title` when there is an advisor; an empty name counts as none.
    titleWith: (advisor: string) => `Chat with ${advisor}`,
    label: 'Your message',
    send: 'Send',
    customer: 'You',
    hello: 'Hello! How can we help?',
    answer: 'Thank you. This chat belongs to a demonstration, so nobody reads along.',
  },
  zh: {
    title: '實時通訊',
    titleWith: (advisor: string) => `與 ${advisor} 對話`,
    label: '你的訊息',
    send: '傳送',
    customer: '你',
    hello: '你好！有甚麼可以幫你？',
    answer: '謝謝你。此對話只供示範，沒有人會閱讀訊息。',
  },
};

/** Stands in for the support chat, or for that with an advisor. Every message is answered, by nobody. */
export function supportChatPage(language: 'en' | 'zh', advisor?: string) {
  const { title, titleWith, label, send, customer, hello, answer } = words[language];
  return page(
    advisor ? titleWith(advisor) : title,
    `<ol aria-live="polite" style="list-style: none; padding: 0"></ol>
<form>
  <label>${label} <input name="message" required autofocus autocomplete="off"></label>
  <button>${send}</button>
</form>
<script>
  const say = (who, text) => {
    const line = document.createElement('li');
    line.textContent = who + ': ' + text;
    document.querySelector('ol').append(line);
  };
  say('Ovra', '${hello}');
  document.forms[0].onsubmit = (event) => {
    event.preventDefault();
    say('${customer}', event.target.message.value);
    event.target.reset();
    setTimeout(() => say('Ovra', '${answer}'), 600);
  };
</script>`,
    { language },
  );
}
