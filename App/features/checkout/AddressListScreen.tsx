import type { ScreenProps } from 'App/navigation/lazyScreen';
import { AddressChooser } from './addresses/AddressChooser';
import type { AddressListParams } from './params';

export default function AddressListScreen({ route: { params } }: ScreenProps<AddressListParams>) {
  return <AddressChooser params={params} />;
}
