/*
 * Stores the users' addresses and lists them for their owner. Sorting works on the filtered copy
 * from `of`, and as it is stable, the newest-first order survives behind the primary address.
 */
import { OwnedRows } from '@/shop/account/ownedRows';
import { AYSE } from '@/shop/account/users';
import { type Run, shopState } from '@/shop/state';
import { AYSES_ADDRESSES, HOME } from './knownAddresses';
import type { PostalAddress } from './postalAddress';

export interface Entry {
  userPk: number;
  address: PostalAddress;
  isPrimary: boolean;
}

/**
 * Keys run from 60 for HOME, so the twelve known addresses end at 71.
 */
export const addresses = shopState(
  () =>
    new OwnedRows<Entry>(
      60,
      AYSES_ADDRESSES.map((address) => ({ userPk: AYSE.pk, address, isPrimary: address === HOME })),
    ),
);

/** The primary address first, then newest first. */
export const addressBook = (run: Run, userPk: number | null) =>
  addresses(run)
    .of(userPk)
    .sort((one, other) => Number(other.isPrimary) - Number(one.isPrimary));

/**
 * A user's first address becomes the primary one; the book is counted before the new entry goes
 * in.
 */
export const addAddress = (run: Run, userPk: number, address: PostalAddress) =>
  addresses(run).add({ userPk, address, isPrimary: addressBook(run, userPk).length === 0 });
