declare module 'react-native-web/dist/exports/createElement' {
  /** An element of the page that takes React Native's styles. */
  export default function createElement(tag: string, props: object): import('react').ReactElement;
}
