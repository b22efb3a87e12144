import {useState} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import type {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {downloadPdf} from '@/services/downloadFile';

/** Fetches and opens an e-ticket; says so when it cannot. */
export function useTicketDownload(event: ReturnType<typeof eventsOf>) {
  const text = useText();
  const notice = useNotice();
  const [isBusy, setBusy] = useState(false);

  async function download(url: string, name: Id = Date.now(), booking_id: Id = '') {
    setBusy(true);
    try {
      await downloadPdf(url, {fileName: `e-ticket-${name}.pdf`});
      event('flights_ticket_downloaded', {method: 'pdf_download', booking_id});
    } catch {
      notice(text('flights_unable_to_download_ticket', 'Unable to download ticket'), {
        title: text('error', 'Error'),
      });
    }
    setBusy(false);
  }
  return {download, isBusy};
}
