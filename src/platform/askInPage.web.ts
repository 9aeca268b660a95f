import { dialogStyle } from './pageDialog';

const style = {
  ...dialogStyle,
  width: 'min(320px, calc(100vw - 32px))',
  padding: '24px',
  colorScheme: 'light dark',
  color: 'light-dark(#0B1F3D, #F2F5FB)',
  background: 'light-dark(#FFF, #12233F)',
  textAlign: 'center',
};
const buttonStyle = {
  display: 'block',
  minWidth: '44px',
  minHeight: '44px',
  margin: '16px auto 0',
  border: '0',
  background: 'none',
  color: 'inherit',
  font: 'inherit',
  cursor: 'pointer',
};

const FINGERPRINT = `<svg width="56" height="56" viewBox="0 0 24 24" fill="none" stroke="currentColor"
  stroke-width="1.5" stroke-linecap="round" aria-hidden="true">
  <path d="M4 15v-4a8 8 0 0 1 16 0v5M7 18v-7a5 5 0 0 1 10 0v7M10 20v-9a2 2 0 0 1 4 0v9" /></svg>`;

function makeButton(value: string) {
  const button = document.createElement('button');
  button.value = value;
  Object.assign(button.style, buttonStyle);
  return button;
}

/** Stands in for a phone's prompt for face or finger, which a page can't open. False when the person says no. */
export function askInPage(prompt: string, cancel: string): Promise<boolean> {
  const sheet = document.createElement('dialog');
  sheet.setAttribute('aria-label', prompt);
  Object.assign(sheet.style, style);
  // Its buttons close the dialog with their value; Escape closes it without one.
  const form = document.createElement('form');
  form.method = 'dialog';
  const touch = makeButton('yes');
  touch.innerHTML = FINGERPRINT;
  touch.setAttribute('aria-label', prompt);
  const no = makeButton('');
  no.textContent = cancel;
  form.append(prompt, touch, no);
  sheet.append(form);
  document.body.append(sheet);
  return new Promise((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve(sheet.returnValue === 'yes');
    };
    sheet.showModal();
  });
}
