export { PlaceholderScreen as default } from 'App/ui/PlaceholderScreen';
