import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requireList } from '@/framework/containers/shared/requireField';
import { type Loader, runLoaders } from '@/framework/containers/shared/runLoaders';
import { newest } from '@/framework/core/newest';
import { type ActionType, action } from '@/framework/core/store/types';

type Key = number | string;
type Suffix = '' | '_OVERWRITE';

const EVERYTHING = 'limit=9999';

/** The pickers of the address form: cities, the townships of a city, the districts of a township. */
export class PlaceActions extends ContainerActions {
  /** One for all three lists: another city also overtakes the districts of the former one. */
  private readonly placeLoads = newest();

  rejected = (error: unknown) => action('ADDRESS_REJECTED', { error });
  fetchCountry = () => action('FETCH_ADDRESS_COUNTRY_FULFILLED');
  fetchCity = () => this.actionRunner([this.cityAction('_OVERWRITE')], { township: [], district: [] });
  fetchTownship = (city: Key) => this.actionRunner([this.townshipAction(city, '_OVERWRITE')], { township: [], district: [] });
  fetchDistrict = (township: Key) => this.actionRunner([this.districtAction(township)], { district: [] });

  /** The three lists of an address that is being edited. */
  initialAddressState = (city: Key, township: Key) =>
    this.actionRunner([this.cityAction(), this.townshipAction(city), this.districtAction(township)], {
      township: [],
      district: [],
    });

  /** The lists below a choice go at once: while it loads, or after it has failed, they would offer another city's places. */
  private actionRunner(loaders: Loader[], emptied: { township?: []; district: [] }) {
    const pending = action('FETCH_ADDRESS_PENDING', { emptied });
    return runLoaders(loaders, { pending, rejected: this.rejected, only: this.placeLoads, personal: true });
  }

  private cityAction(suffix: Suffix = '') {
    return this.load(`${this.$urls.ADDRESS_CITY}?${EVERYTHING}`, `FETCH_ADDRESS_CITY_FULLFILLED${suffix}`);
  }

  private townshipAction(city: Key, suffix: Suffix = '') {
    return this.load(`${this.$urls.ADDRESS_TOWNSHIP}?city=${city}&${EVERYTHING}`, `FETCH_ADDRESS_TOWNSHIP_FULLFILLED${suffix}`);
  }

  private districtAction(township: Key) {
    return this.load(`${this.$urls.ADDRESS_DISTRICT}?township=${township}&${EVERYTHING}`, 'FETCH_ADDRESS_DISTCRICT_FULLFILLED');
  }

  private load(url: string, fulfilled: ActionType): Loader {
    // A township without districts needs none in its addresses, so a missing list mustn't pass for an empty one.
    const response = this.request({ url }).then((answer) => requireList(answer, 'results'));
    return { action: response, event: ({ data }) => action(fulfilled, { data }) };
  }
}
