export {
  CountryContext,
  type CountryContextValue,
  CountryServiceProvider,
  useCountry,
} from './CountryServiceProvider';
export { ringHolds } from './polygons';
export { WEB_LINKS } from './webLinks';
