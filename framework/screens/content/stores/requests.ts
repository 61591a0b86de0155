import type { Place } from '@/framework/containers/address/records';
import type { Coordinates } from '@/framework/containers/markers/records';
import { read } from '@/framework/core/container/records';
import { type Json, readable } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** One of the chain's shops. */
export interface Shop {
  name: string;
  address: string;
  phoneNumber: string;
  townshipPk?: number;
  coords: Coordinates;
}

export const keyOf = ({ name, address }: Shop) => `${name}\n${address}`;

const urls = () => ServiceContainer.get('integrationMaps').urls;

/** The mapped `results` of a paged response; nothing if it has no such list. */
const fetchResults = async <Entry>(url: string, map: (json: Json) => Entry) => {
  const results = readable(await ServiceContainer.get('request')({ url })).data?.results;
  return Array.isArray(results) ? results.filter(Boolean).map(map) : undefined;
};

const transformData = (place: Json): Place => ({ label: place.name, value: place.pk });

const readShop = (shop: Json): Shop => {
  const { mapMarkers } = ServiceContainer.get('integrationMaps');
  const text = (selector: string) => String(read(shop, selector, ''));
  const { LATITUDE, LONGITUDE } = mapMarkers.COORDINATES;
  return {
    name: text(mapMarkers.TITLE),
    address: text(mapMarkers.DESCRIPTION),
    phoneNumber: text(mapMarkers.PHONE_NUMBER),
    townshipPk: read(shop, mapMarkers.TOWNSHIP_PK),
    coords: { latitude: Number.parseFloat(text(LATITUDE)), longitude: Number.parseFloat(text(LONGITUDE)) },
  };
};

export const fetchCountries = () => fetchResults(`${urls().ADDRESS}country/?retailstore__is_active=true`, transformData);

export const fetchCities = (country: number) =>
  fetchResults(`${urls().ADDRESS_CITY}?retailstore__isnull=false&country=${country}`, transformData);

export const fetchTownships = (city: number) =>
  fetchResults(`${urls().ADDRESS_TOWNSHIP}?retailstore__isnull=false&city=${city}`, transformData);

/** Without a township, all shops. */
export const fetchStores = (township?: number) =>
  fetchResults(`${urls().MAP_STORES}?format=json${township === undefined ? '' : `&township=${township}`}`, readShop);
