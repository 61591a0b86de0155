import type { BackNavigation } from '@/framework/ui/platform/browserFrame';

const isDialogOpen = () => Boolean(document.querySelector('dialog[open], [aria-modal="true"]'));

/** Modals and `useBackKey` hear the back key as a released Escape. */
const pressEscape = () =>
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true }));

/**
 * The browser's back button and Escape act as the phone's back key. The app keeps one extra history entry: the button
 * takes it, and the app puts it back for as long as there is something to close.
 */
export const followBackButton = (navigation: BackNavigation, signal: AbortSignal) => {
  const addEntry = () => {
    if (history.state?.backEntry === 'top') return;
    history.replaceState({ ...history.state, backEntry: 'base' }, '');
    history.pushState({ ...history.state, backEntry: 'top' }, '');
  };

  const onBackButton = ({ state }: PopStateEvent) => {
    if (state?.backEntry !== 'base') return;
    if (!isDialogOpen() && !navigation.canGoBack()) return history.back();
    addEntry();
    pressEscape();
  };

  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    // A modal stops the event; a `useBackKey` handler, which may run after this one, marks it.
    setTimeout(() => !event.defaultPrevented && !isDialogOpen() && navigation.canGoBack() && navigation.goBack());
  };

  // Browsers skip an entry that was added before the first interaction.
  for (const type of ['pointerup', 'keydown']) addEventListener(type, addEntry, { signal, capture: true });
  addEventListener('popstate', onBackButton, { signal });
  addEventListener('keyup', onKeyUp, { signal });
};
