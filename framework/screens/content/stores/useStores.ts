import { useEffect, useEffectEvent, useState } from 'react';
import type { Place } from '@/framework/containers/address/records';
import { useFailureNotice } from '@/framework/screens/shared/useFailureNotice';
import type { Region } from '@/plugins/maps';
import { fetchCities, fetchCountries, fetchStores, fetchTownships, type Shop } from './requests';
import { useLoadedList } from './useLoadedList';

const START_REGION: Region = { latitude: 40, longitude: 35, latitudeDelta: 70, longitudeDelta: 70 };
const TOWNSHIP_SPAN = 0.1;
const SHOP_SPAN = 0.0001;

const regionAround = ({ coords }: Shop, span: number): Region => ({
  latitude: coords.latitude || START_REGION.latitude,
  longitude: coords.longitude || START_REGION.longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** Each pick drops the ones below it. */
interface Picks {
  country?: Place;
  city?: Place;
  township?: Place;
  /** The position of the pressed row. */
  row?: number;
}

export const useStores = () => {
  const countries = useLoadedList<Place>();
  const cities = useLoadedList<Place>();
  const townships = useLoadedList<Place>();
  const shops = useLoadedList<Shop>();
  const [picks, setPicks] = useState<Picks>({});
  const { country, city, township, row } = picks;

  const loadFirstLists = useEffectEvent(() => {
    void countries.load(fetchCountries);
    void shops.load(fetchStores);
  });
  useEffect(() => loadFirstLists(), []);

  const first = [countries, shops];
  const [hasOpened, setOpened] = useState(false);
  if (!hasOpened && first.every(({ status }) => status === 'loaded')) setOpened(true);
  const pending = !hasOpened && first.some(({ status }) => status === 'loading');
  useFailureNotice(hasOpened && [cities, townships, shops].some(({ status }) => status === 'failed'));

  const pickCountry = (picked: Place) => {
    setPicks({ country: picked });
    cities.clear();
    townships.clear();
    void cities.load(() => fetchCities(picked.value));
  };
  const pickCity = (picked: Place) => {
    setPicks({ country, city: picked });
    townships.clear();
    void townships.load(() => fetchTownships(picked.value));
  };
  const pickTownship = (picked: Place) => {
    setPicks({ country, city, township: picked });
    void shops.load(() => fetchStores(picked.value));
  };

  const rows = (township && shops.list?.filter(({ townshipPk }) => townshipPk === township.value)) ?? [];
  // Until its response arrives, the list may hold only another township's shops: the map waits where it is.
  const centre = rows[row ?? 0];

  return {
    page: { pending, failed: !hasOpened && !pending },
    country: { data: countries.list, selectedItem: country, onSelect: pickCountry },
    city: { data: cities.list, selectedItem: city, onSelect: pickCity },
    township: { data: townships.list, selectedItem: township, onSelect: pickTownship },
    shops: shops.list,
    rows,
    pickRow: (position: number) => setPicks({ ...picks, row: position }),
    initialRegion: START_REGION,
    region: centre && regionAround(centre, row === undefined ? TOWNSHIP_SPAN : SHOP_SPAN),
  };
};

export type StoresScreen = ReturnType<typeof useStores>;
