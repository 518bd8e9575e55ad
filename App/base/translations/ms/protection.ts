import type { protection as english } from 'App/base/translations/en/protection';
import type { Malay } from 'App/base/translations/wording';

export const protection = {
  additional_protection_title: 'Perlindungan Tambahan',
  basic_protection: 'Perlindungan asas',
  you_will_earn: 'Anda memperoleh',
  of_your_booking_fee: 'daripada yuran tempahan anda',
  car_is_covered_own_insurance: 'Kereta anda dilindungi oleh insurans anda sendiri.',
  korvi_shield_insurance_item: 'KORVI Shield',
  personal_accident_insurance: 'Insurans kemalangan diri',
  towing_roadside_cost: 'Kos tunda & bantuan tepi jalan',
  cost_coverage: 'Perlindungan sehingga RM1,000,000',
  insurance_handle_text:
    'Pilihan ini memerlukan sehingga 20 hari untuk menukar pakej insurans semasa anda. Kereta anda masih di bawah perlindungan asas sehingga penukaran selesai.',
  team_to_handle_process: '* Pasukan kami akan menguruskan proses penukaran insurans kereta anda',
  am_i_protected: 'Adakah saya dilindungi?',
  not_opt_out_korvi_popup_title: 'Anda pasti tidak mahu memilih KORVI Shield?',
  safeguard_your_car: 'Lindungi kereta anda',
  your_car_can_be_located:
    'Kereta anda boleh dikesan dan dijejaki dengan KORVI Track kami yang sangat tepat.',
  refundable_deposit_applicable: 'Deposit boleh dipulangkan sebanyak %{value} dikenakan',
  how_it_works: 'CARA IA BERFUNGSI',
  i_want_to_protect: 'Ya, saya mahu melindungi kereta saya',
  i_dont_want_to_track: 'Saya tidak mahu menjejaki kereta saya',
  we_strongly_advice:
    'Kami amat mengesyorkan peranti Korvi Track untuk menambah satu lagi tahap keselamatan pada kereta anda.',
  korvi_track_selection_title: 'Pilih kereta yang memerlukan KORVI Track',
  request_korvi_track_btn: 'MOHON KORVI TRACK',
  get_extra_peace_of_mind: 'Lebih tenang dengan KORVI Track mudah alih di dalam kereta anda.',
  not_protected_by_korvi_track: 'Kereta ini tidak dilindungi oleh peranti KORVI Track',
  protected_by_korvi_track: 'Kereta ini dilindungi oleh KORVI Track.',
  processing_btn: 'SEDANG DIPROSES',
  not_your_address: 'Bukan alamat anda? Hubungi kami',
  need_help_contact: 'Perlukan bantuan? Hubungi kami',
  purchase_order_title: 'Pesanan belian',
  purchase_order_subtitle: 'Untuk meneruskan pesanan KORVI Track anda, kami memerlukan butiran berikut:',
  payment_method: 'Kaedah bayaran',
  select_payment_method: '+ Pilih kaedah bayaran',
  dont_want_track_car_btn: 'SAYA TIDAK MAHU MENJEJAKI KERETA SAYA',
  confirmation_title: 'Pengesahan',
  important_notices: 'Notis penting',
  track_notice_one:
    '• Deposit akan dicaj pada kaedah bayaran anda selepas penyenaraian anda diluluskan, anda akan menerima pemberitahuan melalui e-mel',
  track_notice_two: '• Pastikan kad kredit/debit anda mempunyai dana yang mencukupi',
  track_notice_three:
    '• Selepas menerima bayaran anda, penghantaran akan dijadualkan dalam masa 5 hari bekerja',
  i_understand_agree: 'Saya faham sepenuhnya dan bersetuju untuk mematuhi',
  cancel_gps_tracker_btn: 'BATALKAN PENJEJAK GPS SAYA',
  thank_for_completeing_order: 'Terima kasih kerana melengkapkan pesanan',
  you_will_be_notified_once_shipped: 'Anda akan dimaklumkan sebaik sahaja peranti dihantar.',
} satisfies Malay<typeof english>;
