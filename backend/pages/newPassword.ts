import { page } from './html';

/** Where the mail about a forgotten password leads. It sends the password to its own address. */
export const newPasswordPage = () =>
  page(
    'Choose a new password',
    `<form>
  <label>New password
    <input name="password" type="password" autocomplete="new-password" required>
  </label>
  <button>Save</button>
  <p role="status"></p>
</form>
<script>
  // The token in it would stay in the browser's history.
  const address = location.href;
  history.replaceState(null, '', location.pathname);
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify({ password: event.target.password.value });
    const answer = await fetch(address, { method: 'POST', body });
    document.querySelector('[role=status]').textContent = answer.ok
      ? 'Your password has been changed. You can log in with it now.'
      : (await answer.json()).message;
  };
</script>`,
  );
