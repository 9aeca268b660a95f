/**
 * Stands in for the script of the captcha's provider: the same call draws a box that takes anybody's word for
 * being human.
 */
export const captchaScript = `(() => {
  const { searchParams } = new URL(document.currentScript.src);
  window.turnstile = {
    render(selector, { language, callback }) {
      const [question, thanks] =
        language === 'zh-tw' ? ['我是真人', '驗證成功'] : ['I am human', 'Thank you'];
      const box = document.createElement('label');
      box.style =
        'display: flex; align-items: center; gap: 12px; box-sizing: border-box; width: 300px; height: 65px;' +
        'margin: auto; padding: 0 16px; border: 1px solid #6A7489; color: #0B1F3D; background: #FFFFFF;' +
        'font: 16px sans-serif';
      const tick = document.createElement('input');
      tick.type = 'checkbox';
      tick.ariaLabel = question;
      tick.style = 'width: 24px; height: 24px';
      tick.onchange = () => {
        tick.disabled = true;
        text.textContent = thanks;
        callback('local-' + Date.now() + '-' + Math.random());
      };
      const text = document.createElement('span');
      text.textContent = question;
      text.role = 'status';
      box.append(tick, text);
      document.querySelector(selector).replaceChildren(box);
    },
  };
  window[searchParams.get('onload')]();
})();`;
