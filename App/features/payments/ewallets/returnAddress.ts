/** The query of an address, as it stands there. */
export const parseParamUrl = (address = ''): Record<string, string> =>
  Object.fromEntries(
    [...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name = '', value = '']) => [name, value]),
  );

const NOT_PAID = 'AE15112168003064';

/**
 * What it means that the provider's page has come to an address: the guest is back, perhaps having paid, or has not
 * paid; null while they are still at it. `prefix` is where payments return to.
 */
export function returnOf(address: string, prefix: string): 'back' | 'unpaid' | null {
  const { errorCode, cashierOrderId, usePCI } = parseParamUrl(address);
  if (errorCode === NOT_PAID) return 'unpaid';
  const isBack = (prefix !== '' && address.startsWith(prefix)) || (cashierOrderId && usePCI === 'false');
  return isBack ? 'back' : null;
}
