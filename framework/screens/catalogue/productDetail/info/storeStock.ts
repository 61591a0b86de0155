import type { Json } from '@/framework/core/http/request';

export interface Store {
  name: string;
  address: string;
  phone?: string;
  /** Pieces of the product. */
  stock?: number;
  /** Not every store has been put on the map. */
  position?: { latitude: number; longitude: number };
  /** Township and city: what the shopper searches by. */
  city: string;
}

const positionOf = (store: Json) => {
  const [latitude, longitude] = [Number.parseFloat(store.latitude), Number.parseFloat(store.longitude)];
  return Number.isNaN(latitude + longitude) ? undefined : { latitude, longitude };
};

export const readStores = (body: Json): Store[] =>
  body.filter(Boolean).map((store: Json) => ({
    name: store.name ?? '',
    address: store.address ?? '',
    phone: store.phone_number || undefined,
    stock: store.stock ?? undefined,
    position: positionOf(store),
    city: [store.township?.name, store.township?.city?.name].join(' '),
  }));

/** The places are Turkish whatever the phone speaks: "İ" is the capital of "i", and "I" that of "ı". */
const lowerCased = (text: string) => text.toLocaleLowerCase('tr');

export const storesIn = (stores: Store[], query: string) =>
  stores.filter(({ city }) => lowerCased(city).includes(lowerCased(query)));
