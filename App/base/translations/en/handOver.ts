export const handOver = {
  inspection_not_found: 'Car inspection not found',
  inspection_highlight: 'Highlight',
  inspection_code_label: 'QR code of this inspection',
  inspection_skip_failed: 'Server error, please contact help center',
  show_qrcode_btn: 'Show QRCODE',
  no_issue_described: 'No issue described',
  damaged_part_label: '%{value}, damaged',
  inspection_reject_title: 'Why do you reject?',
  inspection_reject_subtitle: 'Help Guest to know why his/her inspection is rejected',
  inspection_reject_missing: 'Please input the reason why his/her inspection is rejected',
} as const;
