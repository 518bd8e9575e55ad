export interface LatLng {
  latitude: number;
  longitude: number;
}

/** `code` is the kit's own number; `message` is JSON that holds it as `errorCode`. */
export interface HuaweiLocationError extends Error {
  code: number;
}

export interface HuaweiPort {
  hasHuaweiServices(): Promise<boolean>;
  hasGoogleServices(): Promise<boolean>;
  /** Rejects with a `HuaweiLocationError` without the permission. */
  fusedLastLocation(): Promise<LatLng | null>;
  /** One high-accuracy fix; answers with the code that ends the request. */
  requestFusedLocation(): Promise<number>;
  endFusedLocation(requestCode: number): Promise<void>;
  onFusedLocation(listener: (position: LatLng) => void): () => void;
}
