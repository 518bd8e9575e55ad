/*
 * Searches cars, as a list or on the map, and reads collections, through `core`.
 */
import { list } from 'App/base/shape';
import { type Clients, path } from '../clients';
import { type ActiveSearch, Collection, CollectionDetails, type Id, Listing, pageOf } from '../records';

/**
 * One shape for both searches, so their pages can be handled alike.
 */
const Cars = pageOf(Listing);

export const searchOperations = ({ core }: Clients) => ({
  getListing: (query: ActiveSearch) => core.get(Cars, 'explore', query),
  getMapListing: (query: ActiveSearch) => core.get(Cars, 'explore/map', query),
  getCollections: (query: { city: string }) => core.get(list(Collection), 'collections', query),
  getCollectionDetails: (id: Id, query?: object) =>
    core.get(CollectionDetails, path`collections/detail/${id}`, query),
});
