export const policy = {
  // The policy
  policy_tab: 'Polisi',
  policy_benefits_tab: 'Manfaat',
  policy_payment_tab: 'Bayaran',
  policy_not_active:
    'Polisi insurans ini belum aktif. Butiran polisi akan dihantar dalam masa 2 hari bekerja.',
  policy_insurer: 'Maklumat syarikat insurans',
  policy_insurer_contact: 'Hubungan umum',
  policy_breakdown: 'Bantuan kereta rosak (24/7)',
  policy_contact_now: 'Hubungi',

  // Its benefits
  benefits_title: 'Pilih manfaat anda',
  benefits_subtitle: 'Nikmati keistimewaan dan manfaat KORVI yang disertakan dengan pelan insurans anda',
  benefit_wheelmate: 'Perkhidmatan Wheelmate',
  benefit_rebate: 'Rebat Tunai',
  benefit_car: 'Kereta Gantian Sementara',
  benefit_custodian: 'Perkhidmatan Kustodian KORVI',
  benefit_balance: 'Baki',
  benefit_redeemed: 'Ditebus sepenuhnya',
  benefit_overview_tab: 'Ringkasan',
  benefit_activity_tab: 'Aktiviti',
  benefit_claim_btn: 'tuntut sekarang',
  benefit_request_btn: 'mohon sekarang',
  benefit_copy_code: 'Salin kod',
  benefit_code_copied: 'Kod telah disalin',
  benefit_code_hint: 'Salin kod ini dan gunakan semasa membayar perkhidmatan wheel mate kami.',
  benefit_not_claimed: 'Tuntutan anda tidak dapat dihantar. Buka manfaat itu untuk cuba lagi.',
  benefit_no_claims: 'Anda belum menuntut manfaat ini.',
  benefit_get: 'Apa Yang Anda Dapat',
  benefit_duration: 'Tempoh Perkhidmatan',
  benefit_eligibility: 'Kelayakan Untuk Menuntut',
  benefit_documents: 'Dokumen Yang Perlu Disediakan',
  benefit_how: 'Cara Mendapatkannya',
  benefit_no_documents: 'Tiada',
  benefit_wheelmate_get: 'Pemandu peribadi yang akan membawa anda ke mana sahaja',
  benefit_wheelmate_duration: '2 jam (setiap perjalanan)',
  benefit_wheelmate_eligibility: 'Anda boleh menuntut manfaat ini tanpa sebarang syarat',
  benefit_wheelmate_how:
    'Tekan butang “TUNTUT SEKARANG” di bawah dan isi maklumat yang diperlukan untuk menuntut manfaat ini',
  benefit_rebate_get:
    'Pulangan tunai 6.5% daripada jumlah premium anda ke akaun bank yang dipautkan di KORVI',
  benefit_rebate_eligibility:
    '• 1000 pengguna pertama yang membeli polisi insurans dengan kami\n• Senaraikan kereta anda di Korvi\n• Tambah butiran akaun anda di Korvi',
  benefit_rebate_how:
    'Anda akan menerima manfaat ini secara automatik apabila semua syarat dipenuhi. Pulangan tunai akan dikreditkan ke akaun bank anda yang dipautkan dengan KORVI dalam masa 14-21 hari',
  benefit_car_get: 'Kereta gantian daripada kami untuk kegunaan peribadi anda',
  benefit_car_duration: 'Bergantung pada nilai kredit yang dituntut',
  benefit_car_eligibility:
    'Anda boleh menuntut manfaat ini jika anda telah memperbaharui polisi dengan kami dan merupakan hos di KORVI',
  benefit_car_documents: '• Gambar kereta yang sedang dibaiki di bengkel\n• Salinan laporan polis',
  benefit_car_how:
    'Tekan butang “MOHON SEKARANG” di bawah dan isi maklumat yang diperlukan untuk menuntut manfaat ini',
  benefit_custodian_how:
    'Tekan butang “TUNTUT SEKARANG” di bawah dan beritahu kami dalam sembang apa yang telah berlaku',

  // A replacement car
  replacement_title: 'Permohonan manfaat',
  replacement_workshop: 'Gambar kereta anda di bengkel',
  replacement_police: 'Salinan laporan polis',
  replacement_police_caption: 'Muat naik dokumen sokongan',
  replacement_credit: 'Nilai kredit',
  replacement_credit_caption: 'Gunakan gelangsar untuk menentukan nilai kredit yang ingin dituntut',
  replacement_available: 'Kredit yang ada: %{value}',
  replacement_amount: 'Jumlah tuntutan',
  replacement_left: 'Baki kredit selepas tuntutan',
  replacement_used_up:
    'Anda tidak boleh menuntut kereta gantian pada masa akan datang jika kredit anda habis.',
  replacement_submit_btn: 'Hantar permohonan',
  claim_submitted_title: 'Permohonan anda telah dihantar',
  claim_submitted_text: 'Bertenang sementara kami memproses tuntutan anda.',
  claim_wheelmate_title: 'Wheelmate berjaya dituntut',
  claim_wheelmate_text: 'Lihat promo wheel mate anda pada tab aktiviti.',
  claim_okay_btn: 'okey',
} as const;
