/** The forms of the checkout page. */
window.announceStep = (() => {
  const form = document.querySelector('form');
  const button = form.querySelector('button');
  // Works for a select and for a group of radios alike, and gives undefined when the form has no
  // such field.
  const chosen = (name) => form.elements[name]?.value;

  const parts = [...form.querySelectorAll('[data-when]')];
  // All options are remembered at the start, because refresh removes some from the page. Lists are
  // refreshed in document order, so a parent list must stand before the lists that depend on it.
  const lists = [...form.querySelectorAll('[data-within]')].map((holder) => {
    const select = holder.querySelector('select');
    return { select, parentName: holder.dataset.within, options: [...select.options] };
  });

  const refresh = () => {
    for (const part of parts) {
      const [name, value] = part.dataset.when.split('=');
      part.hidden = chosen(name) !== value;
      // A disabled fieldset is neither validated nor sent, so required fields in a hidden part do
      // not block the form.
      part.disabled = part.hidden;
    }
    // Options are taken out, since phones show hidden ones all the same.
    for (const { select, parentName, options } of lists) {
      const { value } = select;
      const fitting = options.filter((option) => option.value === '' || option.dataset.parent === chosen(parentName));
      select.replaceChildren(...fitting);
      // A choice that still fits is kept; otherwise the list falls back to its empty entry, which
      // in turn narrows the lists below it.
      select.value = fitting.some((option) => option.value === value) ? value : '';
      // With one entry left, normally the empty one, there is nothing to choose.
      select.disabled = fitting.length === 1;
    }
  };

  form.addEventListener('change', refresh);
  form.addEventListener('submit', () => {
    button.disabled = true;
  });
  // Also fires when the browser restores the page on going back, where the button would otherwise
  // still be disabled from the submit.
  addEventListener('pageshow', () => {
    button.disabled = false;
    refresh();
  });
  refresh();

  // The carrier and payment are read when the form is submitted, not when the step is announced.
  return ({ event, ecommerce }) =>
    form.addEventListener('submit', () =>
      shop.post({
        url: location.href,
        event,
        ecommerce: { ...ecommerce, shipping_tier: chosen('carrier'), payment_type: chosen('payment') },
      }),
    );
})();
