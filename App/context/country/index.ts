export {
  CountryContext,
  type CountryContextValue,
  CountryServiceProvider,
  useCountry,
} from './CountryServiceProvider';
export { COUNTRY_POLYGONS } from './polygons';
export { ringHolds } from './ringHolds';
export { WEB_LINKS } from './webLinks';
