import { container } from '@/framework/core/container/container';
import { CollectionDetailActions } from './actions';
import { CollectionDetailMappers } from './mappers';
import type { Collection } from './records';

const noCollection = {
  pending: true,
  initialSuccess: false,
  collection: {} as Partial<Collection>,
  /** What the shop said to the last failed request of any kind. */
  error: null as unknown,
};

const state = {
  ...noCollection,
  addCollectionPending: false,
  addCollectionSuccess: false,
  updateCollectionPending: false,
  updateCollectionSuccess: false,
  deleteCollectionPending: false,
  deleteCollectionSuccess: false,
  addProductToCollectionPending: false,
  addProductToCollectionSuccess: false,
  removeProductFromCollectionPending: false,
  removeProductToCollectionSuccess: false,
};

/** One collection, and every change to the shopper's collections. */
export const collectionDetail = container({
  state,
  model: CollectionDetailMappers,
  actions: CollectionDetailActions,
  personal: true,
  steps: {
    FETCH_COLLECTION_PENDING: { set: { pending: true, error: null } },
    FETCH_COLLECTION_FULFILLED: {
      map: 'collectionMapper',
      set: ({ data }) => ({ pending: false, initialSuccess: true, error: null, collection: data }),
    },
    FETCH_COLLECTION_REJECTED: { set: ({ error }) => ({ pending: false, initialSuccess: false, error }) },
    RESET_COLLECTION: { set: noCollection },

    ADD_COLLECTION_PENDING: { set: { addCollectionPending: true, addCollectionSuccess: false, error: null } },
    ADD_COLLECTION_FULFILLED: { set: { addCollectionPending: false, addCollectionSuccess: true, error: null } },
    ADD_COLLECTION_REJECTED: { set: ({ error }) => ({ addCollectionPending: false, addCollectionSuccess: false, error }) },
    RESET_ADD_COLLECTION_SUCCESS: { set: { addCollectionSuccess: false } },

    UPDATE_COLLECTION_PENDING: { set: { updateCollectionPending: true, updateCollectionSuccess: false, error: null } },
    UPDATE_COLLECTION_FULFILLED: { set: { updateCollectionPending: false, updateCollectionSuccess: true, error: null } },
    UPDATE_COLLECTION_REJECTED: {
      set: ({ error }) => ({ updateCollectionPending: false, updateCollectionSuccess: false, error }),
    },
    RESET_UPDATE_COLLECTION_SUCCESS: { set: { updateCollectionSuccess: false } },

    DELETE_COLLECTION_PENDING: { set: { deleteCollectionPending: true, error: null } },
    DELETE_COLLECTION_FULFILLED: { set: { deleteCollectionPending: false, deleteCollectionSuccess: true, error: null } },
    DELETE_COLLECTION_REJECTED: { set: ({ error }) => ({ deleteCollectionPending: false, error }) },
    RESET_DELETE_COLLECTION_SUCCESS: { set: { deleteCollectionSuccess: false } },

    ADD_PRODUCT_TO_COLLECTION_PENDING: { set: { addProductToCollectionPending: true, error: null } },
    ADD_PRODUCT_TO_COLLECTION_FULFILLED: {
      set: { addProductToCollectionPending: false, addProductToCollectionSuccess: true, error: null },
    },
    ADD_PRODUCT_TO_COLLECTION_REJECTED: { set: ({ error }) => ({ addProductToCollectionPending: false, error }) },
    RESET_ADD_PRODUCT_TO_COLLECTION_SUCCESS: { set: { addProductToCollectionSuccess: false } },

    REMOVE_PRODUCT_FROM_COLLECTION_PENDING: { set: { removeProductFromCollectionPending: true, error: null } },
    REMOVE_PRODUCT_FROM_COLLECTION_FULFILLED: {
      set: { removeProductFromCollectionPending: false, removeProductToCollectionSuccess: true, error: null },
    },
    REMOVE_PRODUCT_FROM_COLLECTION_REJECTED: { set: ({ error }) => ({ removeProductFromCollectionPending: false, error }) },
    RESET_REMOVE_PRODUCT_FROM_COLLECTION_SUCCESS: { set: { removeProductToCollectionSuccess: false } },
  },
});
