/** For each page about one of the host's cars. */
export interface OwnListingParams {
  uuid: string;
}
