/** In degrees. */
interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface AddressPort {
  /** Opens a web page, a store page, a system setting, a mail or a call outside the app. Rejects if nothing can. */
  openAddress(address: string): Promise<void>;
  /** Completes a setting such as "/core/v1" with the server that the app came from. */
  absoluteAddress(address: string): string;
  /** The address that shows a point in the device's map program. */
  mapAddress(point: MapPoint): string;
  /** The address that opens a chat with a number such as "+60123456789". */
  whatsappAddress(number: string): string;
}
