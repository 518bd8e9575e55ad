import { api } from 'App/services/api';
import { ActivePaymentIntent } from '../ActivePaymentIntent';

/** Home and the explore screen lead back to it. */
export async function keepPayment(uuid: string): Promise<void> {
  const intent = await api.getPaymentIntent(uuid);
  if (intent.ok && intent.data.status !== 'succeeded') await ActivePaymentIntent.set(intent.data);
}
