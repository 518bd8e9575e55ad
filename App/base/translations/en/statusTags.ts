export const statusTags = {
  incomplete_status_tag: 'Incomplete',
  draft_status_tag: 'Incomplete',
  processing_status_tag: 'Processing',
  rejected_status_tag: 'Rejected',
  set_availability_status_tag: 'Set availability',
  requested_status_tag: 'Requested',
  availability_request_status_tag: 'Availability request',
  accepted_status_tag: 'Accepted',
  pending_status_tag: 'Pending payment',
  payment_failed_status_tag: 'Payment Failed',
  inspection_confirming_status_tag: 'Confirming inspection',
  active_status_tag: 'Active',
  completed_status_tag: 'Completed',
  // By the guest, or by a host who said no.
  withdrawn_status_tag: 'Called off',
  cancelled_status_tag: 'Cancelled',
} as const;
