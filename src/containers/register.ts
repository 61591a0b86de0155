import { register as shared } from '@/framework/containers/register';
import { RegisterActions } from '@/framework/containers/register/actions';
import type { SignUpForm } from '@/framework/containers/register/records';
import { toDate } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { ValidationResult } from '@/framework/core/validation';

const CLUB_AGE = 18;

const isOfAge = (dateOfBirth: string) => {
  const birthday = toDate(dateOfBirth);
  birthday?.setFullYear(birthday.getFullYear() + CLUB_AGE);
  return birthday !== undefined && birthday <= new Date();
};

/** A missing date is the form's own complaint. */
const customAgeValidation = (validation: ValidationResult, dateOfBirth?: string) =>
  !dateOfBirth || isOfAge(dateOfBirth)
    ? validation
    : { ...validation, date_of_birth: [...(validation.date_of_birth ?? []), texts().validation.MIN_AGE] };

const withoutBirthDate = <Fields extends { date_of_birth?: unknown }>({ date_of_birth, ...others }: Fields) => others;

/** This shop takes a sign-up as JSON. Members of its club must be of age; nobody else is asked for a date of birth. */
class Action extends RegisterActions {
  override register = (form: SignUpForm, validation: ValidationResult = {}, hasSmsStep = false) => {
    const { club } = form.attributes;
    const complaints = club ? customAgeValidation(validation, form.date_of_birth) : withoutBirthDate(validation);
    const data = this.fieldsToSend(form);
    const headers = { 'content-type': 'application/json', referer: this.$urls.BASE_URL };
    return this.signUp(form, { data, headers }, Object.keys(complaints).length ? complaints : undefined, hasSmsStep);
  };

  protected override fieldsToSend(form: SignUpForm) {
    return form.attributes.club ? form : withoutBirthDate(form);
  }
}

export const register = { ...shared, actions: Action };
