/*
 * Supplies the addresses that the demo account starts with. `at` fills in the owner's name and
 * phone and derives the keys of city and township from the district, so a row can't name places
 * that contradict each other. Extras come last and override the defaults, as for a relative's
 * name.
 */
import { AYSE } from '@/shop/account/users';
import type { PostalAddress } from './postalAddress';

/** The key of a district begins with its township's, and that with its city's. */
const at = (title: string, line: string, districtPk: number, postcode: string, more?: Partial<PostalAddress>): PostalAddress => ({
  title,
  firstName: AYSE.firstName,
  lastName: AYSE.lastName,
  phone: AYSE.phone,
  line,
  postcode,
  cityPk: Math.floor(districtPk / 10_000),
  townshipPk: Math.floor(districtPk / 100),
  districtPk,
  ...more,
});

/**
 * District 340201 gives township 3402 and city 34. The address book recognises this very object as
 * the primary address, so a copy of it in the list would not be marked.
 */
export const HOME = at('Ev', 'Moda Cad. No: 5 D: 3', 340201, '34710');

/**
 * Its company is used again for the office in Ankara, so a change here shows in both.
 */
export const OFFICE = at('İş', 'Büyükdere Cad. No: 100 Kat: 4', 340101, '34394', {
  company: { name: 'Demir Tasarım Ltd.', taxNumber: '1234567890', taxOffice: 'Şişli', getsEInvoices: false },
});

/** Oldest first. */
export const AYSES_ADDRESSES = [
  HOME,
  OFFICE,
  at('Annem', 'Gül Sok. No: 14 D: 2', 60101, '06420', { firstName: 'Nermin', phone: '05324441020' }),
  at('Yazlık', 'Zeytin Sok. No: 8', 350201, ''),
  at('Atölye', 'Terziler Sok. No: 21', 340202, '34714', {
    company: { name: 'Demir Atölye A.Ş.', taxNumber: '9876543210', taxOffice: 'Kadıköy', getsEInvoices: true },
  }),
  at('Kardeşim', 'Kıbrıs Şehitleri Cad. No: 62 D: 9', 350101, '35220', { firstName: 'Emre', phone: '05357772030' }),
  at('Teyzem', 'Ihlamur Sok. No: 3 D: 11', 340301, '', { firstName: 'Sevim', lastName: 'Aksoy', phone: '05426663040' }),
  at('Ankara Ofis', 'Kavaklı Cad. No: 47 Kat: 2', 60102, '06680', { company: OFFICE.company }),
  at('Selin', 'Papatya Sok. No: 19 D: 6', 340102, '', { firstName: 'Selin', lastName: 'Koç', phone: '05058884050' }),
  at('Babaannem', 'Çınar Cad. No: 2', 60201, '', { firstName: 'Hatice', phone: '05369995060' }),
  at('Depo', 'Dokumacılar Sok. No: 30 B Blok', 340401, ''),
  at('İzmir Ev', 'Yalı Cad. No: 118 D: 4', 350102, '35260'),
];
