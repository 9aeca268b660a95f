import { page } from './html';

/** Stands in for the support chat, or for that with an advisor. Every message is answered, by nobody. */
export const supportChatPage = (advisor?: string) =>
  page(
    advisor ? `Chat with ${advisor}` : 'Support chat',
    `<ol aria-live="polite" style="list-style: none; padding: 0"></ol>
<form>
  <label>Your message <input name="message" required autofocus autocomplete="off"></label>
  <button>Send</button>
</form>
<script>
  const say = (who, text) => {
    const line = document.createElement('li');
    line.textContent = who + ': ' + text;
    document.querySelector('ol').append(line);
  };
  say('Ovra', 'Hello! How can we help?');
  document.forms[0].onsubmit = (event) => {
    event.preventDefault();
    say('You', event.target.message.value);
    event.target.reset();
    setTimeout(() => say('Ovra', 'Thank you. This chat belongs to a demonstration, so nobody reads along.'), 600);
  };
</script>`,
  );
