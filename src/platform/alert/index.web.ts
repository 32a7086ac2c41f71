import type {ShowAlert} from './types';

// Light or dark as the browser is, just as the phone's dialog follows the system.
const looks = {
  dialog: `color-scheme: light dark; box-sizing: border-box; width: min(340px, 100vw - 48px); padding: 24px 24px 12px;
    background: light-dark(#fff, #313539); border: 0; border-radius: 20px;
    box-shadow: 0 0 0 100vmax rgba(0, 0, 0, 0.4); font: 16px/1.4 OrvaneSans-Regular, sans-serif`,
  h2: 'margin: 0 0 12px; font: 20px/1.3 OrvaneSans-Bold, sans-serif',
  p: 'margin: 0; white-space: pre-line; overflow-wrap: anywhere',
  div: 'display: flex; flex-wrap: wrap; justify-content: flex-end; margin: 12px -12px 0',
  button: `min-width: 48px; min-height: 48px; padding: 0 12px; border: 0; border-radius: 12px; background: none;
    color: inherit; font: 16px OrvaneSans-Bold, sans-serif; cursor: pointer`,
};

function element<Tag extends keyof typeof looks>(tag: Tag, ...children: (Node | string)[]) {
  const node = document.createElement(tag);
  node.style.cssText = looks[tag];
  node.append(...children);
  return node;
}

export const showAlert: ShowAlert = (title, message = '', buttons = []) => {
  const choices = buttons.length > 0 ? buttons : [{text: 'OK'}];
  let chosen = choices.find(choice => choice.style === 'cancel');

  const controls = choices.map(choice => {
    const control = element('button', choice.text);
    if (choice.style === 'destructive') control.style.color = 'light-dark(#db0316, #fd4b5b)';
    control.addEventListener('click', () => {
      chosen = choice;
      dialog.close();
    });
    return control;
  });

  const dialog = element('dialog', element('h2', title), element('p', message), element('div', ...controls));
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.setAttribute('aria-description', message);
  // Escape closes it too, and counts as the cancel button.
  dialog.addEventListener('close', () => {
    dialog.remove();
    chosen?.onPress?.();
  });
  document.body.append(dialog);
  dialog.showModal();
};
