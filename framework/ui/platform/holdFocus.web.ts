const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/** The Tab key goes round inside the dialog; afterwards the focus returns to where it was. */
export const holdFocus: typeof import('./holdFocus').holdFocus = (dialog: unknown) => {
  if (!(dialog instanceof HTMLElement)) return;
  const opener = document.activeElement;

  dialog.addEventListener('keydown', (event) => {
    if (event.key !== 'Tab') return;
    const stops = [...dialog.querySelectorAll<HTMLElement>(STOPS)].filter(
      (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled'),
    );
    const [first = dialog, last = dialog] = [stops[0], stops.at(-1)];
    const leaves = event.shiftKey ? event.target === first || event.target === dialog : event.target === last;
    if (!leaves) return;
    event.preventDefault();
    (event.shiftKey ? last : first).focus();
  });
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  if (!dialog.contains(opener)) dialog.focus({ preventScroll: true });

  return () => {
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
};
