import type { carParts as english } from 'App/base/translations/en/carParts';
import type { Indonesian } from 'App/base/translations/wording';

export const carParts = {
  headlamp_left: 'Lampu depan\n(kiri)',
  headlamp_right: 'Lampu depan\n(kanan)',
  bonnet: 'Kap mesin',
  front_window: 'Kaca depan',
  left_door_front: 'Pintu\n(depan)',
  left_door_rear: 'Pintu\n(belakang)',
  left_side_mirror: 'Kaca\nspion',
  left_front_window: 'Jendela\n(depan)',
  left_rim_front: 'Velg\n(depan)',
  left_rim_rear: 'Velg\n(belakang)',
  right_door_front: 'Pintu\n(depan)',
  right_door_rear: 'Pintu\n(belakang)',
  right_side_mirror: 'Kaca\nspion',
  right_front_window: 'Jendela\n(depan)',
  right_rim_front: 'Velg\n(depan)',
  right_rim_rear: 'Velg\n(belakang)',
  brake_light_left: 'Lampu rem\n(kiri)',
  brake_light_right: 'Lampu rem\n(kanan)',
  boot_cover: 'Pintu bagasi',
  rear_window: 'Kaca\nbelakang',
} satisfies Indonesian<typeof english>;
