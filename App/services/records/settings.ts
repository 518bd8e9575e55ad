export interface Brand {
  id: number;
  slug: string;
  name: string;
  isFeatured: number | boolean | string;
}

export interface Feature {
  slug: string;
  name: string;
  featureType: string;
  transKey?: string;
}

export interface City {
  id: number;
  name: string;
  slug: string;
  country: 'Malaysia' | 'Indonesia';
  /** JSON text of a GeoJSON geometry. */
  boundaries?: string;
  coverUrl?: string | null;
  imageUrl?: string | null;
  available_listings: number;
}

export interface InsurancePackage {
  id?: number;
  slug: string;
  name: string;
  description?: string;
}

export interface Bank {
  code: string;
  name: string;
  payout?: boolean;
}

export interface AppSettings {
  brands: Brand[];
  features: Feature[];
  insurancePackages: InsurancePackage[];
  banksList: Bank[];
  cities: City[];
  bookingBufferMinutes?: number | null;
  bookingTimePicker?: { start: string; end: string } | null;
  minimumAppVersion?: string;
  latestAppVersion?: string;
  specialToggles?: { slug: string; status: boolean | string }[];
}
