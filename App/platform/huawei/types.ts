export interface LatLng {
  latitude: number;
  longitude: number;
}

/** `message` may be JSON with `errorCode`; `code` is the kit's own number where it gives one. */
export interface HuaweiLocationError extends Error {
  code?: number;
}

export interface HuaweiPort {
  hasHuaweiServices(): Promise<boolean>;
  hasGoogleServices(): Promise<boolean>;
  fusedLastLocation(): Promise<LatLng | null>;
  /** One high-accuracy fix; answers with the code that ends the request. */
  requestFusedLocation(): Promise<number>;
  endFusedLocation(requestCode: number): Promise<void>;
  onFusedLocation(listener: (position: LatLng) => void): () => void;
}
