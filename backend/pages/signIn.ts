import { page } from './html';

/** Stands in for Google's or Apple's own page. It hands the account to the app that opened it. */
export const signInPage = (provider: 'google' | 'apple') =>
  page(
    `Sign in with ${provider === 'google' ? 'Google' : 'Apple'}`,
    `<p>This page takes the place of the real one. Any name will do; to log in, use the address of an account.</p>
<form>
  <label>Email address <input name="email" type="email" value="mei@demo.example" required></label>
  <label>First name <input name="givenName" value="Mei" required></label>
  <label>Last name <input name="familyName" value="Lim" required></label>
  <button>Continue</button>
</form>
<script>
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
    const answer = await fetch(location.pathname, { method: 'POST', body });
    opener.postMessage(await answer.json(), new URLSearchParams(location.search).get('origin'));
    close();
  };
</script>`,
  );
