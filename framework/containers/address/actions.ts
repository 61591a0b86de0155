import { pathSegment } from '@/framework/containers/shared/addresses';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { isOutcomeUnknown, shopWords, wasRemoved } from '@/framework/containers/shared/failures';
import { pageSteps } from '@/framework/containers/shared/pagedList';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { type Next, requestSteps } from '@/framework/containers/shared/requestSteps';
import { openFailureSnackBar, openSnackBar } from '@/framework/core/actions/snackBar';
import { prepareFormData } from '@/framework/core/formatting';
import { newest } from '@/framework/core/newest';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { action, type Deferred } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import { PlaceActions } from './PlaceActions';
import type { Address, AddressForm } from './records';

/** The address book. Every change ends with its first page loaded again. */
export class AddressActions extends PlaceActions {
  private readonly bookLoads = newest();
  /** A new address whose response was lost. The shop may have added it, and would do so twice after a second try. */
  private lostSave?: AddressForm;

  /** For a form that opens. */
  clearState = () => {
    this.lostSave = undefined;
    return action('CLEAR_STATE');
  };

  fetchAddress = (suffix: '' | '_AS_INFINITE' = '', page?: number, isSilent?: boolean) =>
    pageSteps({
      slice: ({ address }) => address,
      name: 'address',
      list: this.$urls.ADDRESS_LIST,
      firstPage: this.$urls.ADDRESS_LIST,
      page,
      appends: suffix === '_AS_INFINITE',
      isSilent,
      request: (url) => this.request({ url, headers: { 'x-requested-with': 'XMLHttpRequest' } }),
      pending: `FETCH_ADDRESS_PENDING${suffix}`,
      fulfilled: `FETCH_ADDRESS_FULLFILLED${suffix}`,
      rejected: 'FETCH_ADDRESS_REJECTED',
      only: this.bookLoads,
    });

  /** Replaces the address of this key, or adds one. */
  sendAddress = (form: AddressForm, validation?: ValidationResult, pk?: number): Deferred<Promise<boolean>> => {
    if (validation) return refuseForm('ADDRESS_REJECTED', validation);
    return async (dispatch, getState) => {
      if (this.lostSave && !(await dispatch(this.fetchAddress('', 1, true)))) {
        dispatch(this.rejected({ apiError: undefined }));
        return false;
      }
      const key = pk ?? this.findLostSave(getState().address.address)?.pk;
      const target = key
        ? ({ method: 'PUT', url: `${this.entry(key)}/` } as const)
        : ({ method: 'POST', url: this.$urls.ADDRESS } as const);
      return dispatch(
        requestSteps({
          pending: action('FETCH_ADDRESS_PENDING'),
          request: () => this.request({ ...target, data: prepareFormData(form), headers: this.bookHeaders }),
          receipt: true,
          fulfilled: () => this.afterChange({ notice: action('ADDRESS_SUCCESS') }),
          rejected: (failure) => {
            if (!key && isOutcomeUnknown(failure)) this.lostSave = form;
            return this.rejected(refusal(failure));
          },
          personal: true,
        }),
      );
    };
  };

  removeAddress = (pk: number) =>
    requestSteps({
      pending: action('FETCH_ADDRESS_PENDING'),
      request: () => this.request({ method: 'DELETE', url: `${this.entry(pk)}/`, headers: this.bookHeaders }),
      receipt: true,
      fulfilled: () => this.afterChange({ removed: pk }),
      wasDone: wasRemoved,
      rejected: (failure) => [this.rejected(failure), openFailureSnackBar(shopWords(failure))],
      personal: true,
    });

  /** Makes it the primary address. */
  selectAddress = (pk: number, { snackbar }: { snackbar?: SnackBarData } = {}) => {
    const url = this.entry(pk) + this.$urls.SET_ADDRESS;
    return requestSteps({
      request: () => this.request({ method: 'PATCH', url, data: prepareFormData({ primary: true }), headers: this.formHeaders }),
      receipt: true,
      fulfilled: () => this.afterChange({ notice: snackbar && openSnackBar(snackbar) }),
      rejected: this.rejected,
      personal: true,
    });
  };

  /** A household may have others of the same title and line: for another person, or for a company's invoices. */
  private findLostSave(book: Address[]) {
    const { lostSave: sent } = this;
    if (!sent) return undefined;
    const texts = [sent.type, sent.title, sent.line, sent.first_name, sent.last_name].map((text) => text.trim());
    return book.find((held) => String([held.type, held.title, held.line, held.firstName, held.lastName]) === String(texts));
  }

  private afterChange({ removed, notice }: { removed?: number; notice?: Next }): Next[] {
    return [action('ADDRESS_CHANGED', { removed }), this.fetchAddress('', 1, true), notice];
  }

  private entry(pk: number) {
    return this.$urls.ADDRESS + pathSegment(pk);
  }

  private get bookHeaders() {
    return { referer: this.$urls.BASE_URL + this.$urls.ACCOUNT_ADDRESS };
  }
}
