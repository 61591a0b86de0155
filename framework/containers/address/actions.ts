import { pathSegment } from '@/framework/containers/shared/addresses';
import { refusal } from '@/framework/containers/shared/ContainerError';
import { newest } from '@/framework/containers/shared/newest';
import { pageSteps } from '@/framework/containers/shared/pagedList';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { type Next, requestSteps } from '@/framework/containers/shared/requestSteps';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { prepareFormData } from '@/framework/core/formatting';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import { PlaceActions } from './PlaceActions';
import type { AddressForm } from './records';

/** The address book. Every change ends with its first page loaded again. */
export class AddressActions extends PlaceActions {
  private readonly bookLoads = newest();

  clearState = () => action('CLEAR_STATE');

  fetchAddress = (suffix: '' | '_AS_INFINITE' = '', page?: number) =>
    pageSteps({
      slice: ({ address }) => address,
      list: this.$urls.ADDRESS_LIST,
      firstPage: this.$urls.ADDRESS_LIST,
      page,
      appends: suffix === '_AS_INFINITE',
      request: (url) => this.request({ url, headers: { 'x-requested-with': 'XMLHttpRequest' } }),
      pending: `FETCH_ADDRESS_PENDING${suffix}`,
      fulfilled: `FETCH_ADDRESS_FULLFILLED${suffix}`,
      rejected: 'FETCH_ADDRESS_REJECTED',
      only: this.bookLoads,
    });

  /** Replaces the address of this key, or adds one. */
  sendAddress = (form: AddressForm, validation?: ValidationResult, pk?: number) => {
    if (validation) return refuseForm('ADDRESS_REJECTED', validation);
    const target = pk
      ? ({ method: 'PUT', url: `${this.entry(pk)}/` } as const)
      : ({ method: 'POST', url: this.$urls.ADDRESS } as const);
    return requestSteps({
      pending: action('FETCH_ADDRESS_PENDING'),
      request: () => this.request({ ...target, data: prepareFormData(form), headers: this.bookHeaders }),
      receipt: true,
      fulfilled: () => this.afterChange(action('ADDRESS_SUCCESS')),
      rejected: (failure) => this.rejected(refusal(failure)),
      personal: true,
    });
  };

  removeAddress = (pk: number) =>
    requestSteps({
      pending: action('FETCH_ADDRESS_PENDING'),
      request: () => this.request({ method: 'DELETE', url: `${this.entry(pk)}/`, headers: this.bookHeaders }),
      receipt: true,
      fulfilled: () => this.afterChange(),
      rejected: this.rejected,
      personal: true,
    });

  /** Makes it the primary address. */
  selectAddress = (pk: number, { snackbar }: { snackbar?: SnackBarData } = {}) => {
    const url = this.entry(pk) + this.$urls.SET_ADDRESS;
    return requestSteps({
      request: () => this.request({ method: 'PATCH', url, data: prepareFormData({ primary: true }), headers: this.formHeaders }),
      receipt: true,
      fulfilled: () => this.afterChange(snackbar && openSnackBar(snackbar)),
      rejected: this.rejected,
      personal: true,
    });
  };

  private afterChange(notice?: Next): Next[] {
    return [action('ADDRESS_CHANGED'), this.fetchAddress('', 1), notice];
  }

  private entry(pk: number) {
    return this.$urls.ADDRESS + pathSegment(pk);
  }

  private get bookHeaders() {
    return { referer: this.$urls.BASE_URL + this.$urls.ACCOUNT_ADDRESS };
  }
}
