import { type DateValue, formatDate } from '@/framework/core/formatting';

const MONTHS = ['Ocak', 'Şubat', 'Mart', 'Nisan', 'Mayıs', 'Haziran', 'Temmuz', 'Ağustos', 'Eylül', 'Ekim', 'Kasım', 'Aralık'];

/** "05 Ocak 2024", Turkish in every language; the empty text for what is no date. */
export const dateInWords = (value: DateValue) => {
  const [day, month, year] = formatDate(value).split('-');
  return month ? `${day} ${MONTHS[Number(month) - 1]} ${year}` : '';
};
