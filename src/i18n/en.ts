export const en = {
  retry: 'Try again',
  loading: 'Loading',
  start_failed_title: 'We could not start',
  start_failed_text: 'Check your connection and try again.',
  page_failed_title: 'This page did not open',
  page_missing_title: 'This page is not available yet',
  page_missing_text: 'We are still working on it. Everything else is ready for you.',
  go_back: 'Go back',
  no_phone_calls_title: 'Phone Call Not Supported',
  no_phone_calls: 'This device does not support phone calls.',
  care_number: 'Please contact our customer support at {{number}} for assistance.',
  close: 'Close',
};
