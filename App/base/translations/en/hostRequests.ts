export const hostRequests = {
  no_new_booking_request: 'No new booking request',
  remember_to_set_availability: 'Remember to set your availability to get discovered',
  unattented_request_will_be_rejected: 'Unattended requests will be auto rejected after 24 hours.',
  has_requested_to_book: 'has requested to book your car on',
  requires_delivery: 'Requires delivery',
  out_of_availability_alert:
    'Booking requested for dates outside your availability. Please accept if you can commit to it',
  accept_btn: 'ACCEPT',
  decline_btn: 'DECLINE',
  confirm_accept_booking: 'Please confirm if you want to accept the booking',
  no_upcoming_bookings: 'No upcoming bookings',
  always_check_for_availability:
    'Always check for availability requests and booking requests to get more booking',
  no_completed_bookings: 'No completed bookings yet',
  cars_that_has_completed: 'Cars that has completed bookings have chances of getting booked again',
  booking_cancelled_by_guest: 'This booking has been cancelled by the guest',
  your_earnings_will_depend: 'Your earnings will vary depending on',
  korvi_earning_policy: "KORVI's earning policy",
  customer_service_support:
    'Our customer service representative is here for you if you have any issues with your booking',
  update_your_availability:
    'Update your availability calendar frequently to avoid missing out potential bookings',
  reject_title: 'Reject',
  reject_fee:
    "Cancellations within 24 hours of the start time of booking is subject to 1 day's worth of booking fees",
  reject_policy_link: 'Cancellation policy',
  reject_btn: 'reject',
  qr_scanner_title: 'QRCode Scanner',
  rescan_btn: 'Rescan',
} as const;
