/*
 * Builds the shop's forms and carries a refusal from the POST that failed to the next page with a
 * form. The submitted function runs a handler and, on a Refusal, keeps the typed fields and
 * messages in the session's state before redirecting. There form takes this draft out and passes
 * it to the body, whose controls pick their value and message from it by field name.
 */
import type { Context } from '@/shop/http/context';
import { Refusal } from '@/shop/http/errors';
import { Fields } from '@/shop/http/fields';
import { type Reply, redirect } from '@/shop/http/reply';
import type { Session } from '@/shop/session/sessions';
import { sessionState } from '@/shop/state';
import { type Text, t } from '@/shop/values/text';
import { type Content, html } from './html';
import { tokenField } from './layout';

/** What a visitor typed into a form that was refused, and why it was. */
export interface Draft {
  fields: Fields;
  /**
   * Keyed by field name. The key non_field_errors is for messages about the form as a whole, which
   * form shows above the controls.
   */
  errors: Map<string, Content>;
}

interface InputOptions {
  type?: 'text' | 'email' | 'tel' | 'password';
  autocomplete?: string;
  initial?: string;
  placeholder?: Text;
  isNumeric?: boolean;
  isOptional?: boolean;
}

/**
 * Matches anywhere in a field's name, so new_password is covered as well as password. Such fields
 * are not filled in again after a refusal.
 */
const SECRET = /password|card_number|security_code/;

const refused = sessionState((): { draft?: Draft } => ({}));

/** The next form that this visitor sees shows the refusal, once. */
export const showRefusal = (session: Session, { body }: Refusal, fields = new Fields({})) => {
  // There is one draft per session, so a second refusal before any form is shown replaces the
  // first.
  refused(session).draft = { fields, errors: new Map(Object.entries(body)) };
};

/** A refused form leads back to its page, so that reloading never sends it again. */
export const submitted = (context: Context, formPath: string, handle: (fields: Fields) => Reply) => {
  const fields = context.fields('form');
  try {
    return handle(fields);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    showRefusal(context.session, error, fields);
    return redirect(formPath);
  }
};

/**
 * An absent message is returned as it is and html writes nothing for it, so callers need no check
 * of their own.
 */
export const alert = (message: Content) => message && html`<p class="error notice" role="alert">${message}</p>`;

export const form = (context: Context, { action, button }: { action: string; button: Text }, body: (draft: Draft) => Content) => {
  const draft = refused(context.session).draft ?? { fields: new Fields({}), errors: new Map() };
  // Cleared as soon as it is read, so a reload shows the form without the errors. On a page with
  // several forms, the one built first gets the draft.
  refused(context.session).draft = undefined;
  return html`<form method="post" action="${action}">
${tokenField(context)}${alert(draft.errors.get('non_field_errors'))}
${body(draft)}
<button>${button}</button>
</form>`;
};

/**
 * A typed value goes before the initial one. The result is text even for a numeric initial, since
 * select and radios compare it with String(value): 34 becomes '34'.
 */
const valueIn = ({ fields }: Draft, name: string, initial: string | number = '') =>
  fields.has(name) && !SECRET.test(name) ? fields.text(name) : String(initial);

/**
 * The id is what the label points to, and aria-describedby names the id that messageOf gives its
 * paragraph; change these together.
 */
const named = ({ errors }: Draft, name: string) =>
  html`id="${name}" name="${name}"${errors.has(name) && html` aria-invalid="true" aria-describedby="${name}-error" autofocus`}`;

const messageOf = ({ errors }: Draft, name: string) =>
  errors.has(name) && html`<p id="${name}-error" class="error" role="alert">${errors.get(name)}</p>`;

const labelled = (draft: Draft, name: string, label: Text, control: Content) =>
  html`<div class="field"><label for="${name}">${label}</label>${control}${messageOf(draft, name)}</div>`;

export const input = (draft: Draft, name: string, label: Text, options: InputOptions = {}) => {
  const { type = 'text', autocomplete = 'off', initial, placeholder, isNumeric, isOptional } = options;
  const control = html`<input ${named(draft, name)} type="${type}" value="${valueIn(draft, name, initial)}"
  autocomplete="${autocomplete}" placeholder="${placeholder}"${isNumeric && html` inputmode="numeric"`}${!isOptional && ' required'}>`;
  return labelled(draft, name, label, control);
};

/** `parent` is the choice of another list that this one belongs to. */
export type Option = [value: string | number, label: Content, parent?: number | null];

/**
 * The empty value makes the browser reject a required select that is still on this entry, and the
 * checkout script keeps it in every narrowed list.
 */
export const PLEASE_CHOOSE: Option = ['', t('Seçiniz', 'Choose')];

export const select = (draft: Draft, name: string, label: Text, options: Option[], initial?: string | number) => {
  const chosen = valueIn(draft, name, initial);
  // The parent goes into data-parent for the checkout script, which compares it with the choice in
  // the other list. An option without a parent gets an empty attribute.
  const entries = options.map(
    ([value, text, parent]) =>
      html`<option value="${value}" data-parent="${parent}"${String(value) === chosen && ' selected'}>${text}</option>`,
  );
  return labelled(draft, name, label, html`<select ${named(draft, name)} required>${entries}</select>`);
};

/**
 * The first option is preselected unless the caller gives another; an empty list leaves initial
 * undefined instead of failing.
 */
export const radios = (draft: Draft, name: string, legend: Text, options: Option[], initial = options[0]?.[0]) =>
  html`<fieldset><legend>${legend}</legend>${options.map(
    ([value, text]) => html`<label class="choice card">
  <input type="radio" name="${name}" value="${value}"${String(value) === valueIn(draft, name, initial) && ' checked'}>${text}
</label>`,
  )}${messageOf(draft, name)}</fieldset>`;

/**
 * The box starts ticked only if the draft says so, so a first visit shows it empty.
 */
export const consent = (draft: Draft, name: string, label: Text) => html`<label class="choice">
  <input ${named(draft, name)} type="checkbox" value="true" required${draft.fields.flag(name) && ' checked'}>${label}
</label>${messageOf(draft, name)}`;
