export { PlaceholderScreen as default } from 'App/ui/pages/PlaceholderScreen';
