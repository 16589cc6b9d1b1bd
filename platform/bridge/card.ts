import { fontFamily } from '#assets/fonts/fonts';
import './card.css';

interface Card {
  title: string;
  text: string;
  /** Label of the button that agrees. Without it the card only informs. */
  yes?: string;
  /** Label of the button that closes the card without agreeing. Without `yes` it is the only button. */
  no: string;
}

/** A small window of the page, over the game. */
export interface OpenCard {
  /** True when the player agreed or `close(true)` was called, and false however else the card was closed. */
  answer: Promise<boolean>;
  setText(text: string): void;
  close(agreed: boolean): void;
}

export function openCard({ title, text, yes, no }: Card): OpenCard {
  const dialog = make('dialog');
  const words = make('p', text);
  const form = make('form');
  form.method = 'dialog';
  form.append(button(no, 'no'), ...(yes ? [button(yes, 'yes')] : []));
  dialog.className = 'phone-card';
  dialog.style.setProperty('--phone-font', fontFamily);
  dialog.append(make('h2', title), words, form);
  // The focus begins on the card itself, so that no stray key answers the question.
  dialog.tabIndex = -1;
  dialog.autofocus = true;
  document.body.append(dialog);
  // The game behind the card must not react to the keys.
  dialog.addEventListener('keydown', (event) => event.stopPropagation());
  const answer = new Promise<boolean>((resolve) => {
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue === 'yes');
    });
  });
  dialog.showModal();
  return {
    answer,
    setText: (next) => {
      words.textContent = next;
    },
    close: (agreed) => dialog.close(agreed ? 'yes' : 'no'),
  };
}

function make<K extends keyof HTMLElementTagNameMap>(tag: K, text = ''): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

function button(text: string, value: string): HTMLButtonElement {
  return Object.assign(make('button', text), { value });
}
