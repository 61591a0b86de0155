import { CITIES, TOWNSHIPS } from './places';

export type Position = [latitude: number, longitude: number];

const TABLE: [name: string, township: number, address: string, position?: Position][] = [
  ['Kadıköy', 3402, 'Bahariye Cad. No: 12', [40.9876, 29.0288]],
  ['Caddebostan', 3402, 'Bağdat Cad. No: 284', [40.9672, 29.0655]],
  ['Suadiye', 3402, 'Bağdat Cad. No: 418', [40.9598, 29.0817]],
  ['Göztepe', 3402, 'Tütüncü Mehmet Efendi Cad. No: 41', [40.9773, 29.0619]],
  ['Nişantaşı', 3401, 'Teşvikiye Cad. No: 27', [41.0502, 28.9929]],
  ['Mecidiyeköy', 3401, 'Büyükdere Cad. No: 22', [41.0666, 28.9935]],
  ['Levent', 3403, 'Çarşı Cad. No: 9', [41.0781, 29.0149]],
  ['Bebek', 3403, 'Cevdet Paşa Cad. No: 53', [41.0775, 29.0434]],
  ['Acıbadem', 3404, 'Acıbadem Cad. No: 130', [41.0046, 29.0452]],
  ['Ataköy', 3405, 'Rauf Orbay Cad. No: 6', [40.9744, 28.8686]],
  ['İstiklal', 3406, 'İstiklal Cad. No: 148', [41.0323, 28.9763]],
  ['Kızılay', 601, 'Atatürk Bulvarı No: 88', [39.9208, 32.8541]],
  ['Tunalı', 601, 'Tunalı Hilmi Cad. No: 96', [39.9047, 32.8606]],
  ['Bahçelievler', 601, 'Aşkabat Cad. No: 34', [39.9226, 32.8248]],
  ['Batıkent', 602, 'Başkent Bulvarı No: 210', [39.9684, 32.7305]],
  ['Eryaman', 604, 'Dumlupınar Cad. No: 15'],
  ['Alsancak', 3501, 'Kıbrıs Şehitleri Cad. No: 62', [38.4365, 27.1433]],
  ['Güzelyalı', 3501, 'Mithatpaşa Cad. No: 1104', [38.3977, 27.0838]],
  ['Bostanlı', 3502, 'Cemal Gürsel Cad. No: 470', [38.4562, 27.0972]],
  ['Bornova', 3503, 'Süvari Cad. No: 18', [38.4622, 27.2166]],
  ['Alaçatı', 3504, 'Kemalpaşa Cad. No: 75', [38.2826, 26.3745]],
  ['Özlüce', 1601, 'Ahmet Taner Kışlalı Bulvarı No: 24', [40.2246, 28.9163]],
  ['Çekirge', 1602, 'Çekirge Cad. No: 101', [40.1998, 29.0262]],
  ['Mudanya', 1604, 'Halitpaşa Cad. No: 30', [40.3752, 28.8838]],
  ['Berlin Mitte', 10001, 'Rosenthaler Straße 40', [52.5246, 13.4027]],
];

const AREA_CODES: Record<string, string> = { İstanbul: '0216', Ankara: '0312', İzmir: '0232', Bursa: '0224', Berlin: '0300' };

export const STORES = TABLE.map(([name, townshipPk, address, position], index) => {
  const township = TOWNSHIPS.find(({ pk }) => pk === townshipPk);
  const city = CITIES.find(({ pk }) => pk === township?.parentPk);
  if (!township || !city) throw new Error(`The store ${name} lies nowhere`);
  return { pk: index + 1, name, address, position, township, city, phone: `${AREA_CODES[city.name]}${1234567 + index}` };
});

export type Store = (typeof STORES)[number];

export const storeJson = ({ pk, name, address, phone, position, township, city }: Store) => ({
  pk,
  name,
  address,
  phone_number: phone,
  store_hours: pk % 4 === 0 ? '09:30 - 20:00' : '10:00 - 22:00',
  latitude: position?.[0].toFixed(6) ?? null,
  longitude: position?.[1].toFixed(6) ?? null,
  township: { pk: township.pk, name: township.name, city: { pk: city.pk, name: city.name } },
});
