import type { InsurancePackage } from 'App/services/records';
import type { Protection } from '../params';

export interface InsurancePackagePickerProps {
  /** What the packages' prices are reckoned on. */
  tripPrice: number;
  currency: string;
  selectedPackage: Protection | InsurancePackage;
  onSelectPackage: (choice: InsurancePackage) => void;
}

/** Indonesia: how damage is covered. */
export function InsurancePackagePicker(_: InsurancePackagePickerProps) {
  return null;
}
