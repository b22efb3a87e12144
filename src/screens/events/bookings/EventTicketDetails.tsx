import {type RouteProp, useRoute} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {Tag} from '@/components/Tag';
import {canOpenOutside, openOutside} from '@/device/links';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {EventsParams} from '@/navigation/verticalParams';
import {eventTicket, type EventTicket} from '@/records/event';
import AnalyticService from '@/services/analytics/AnalyticService';

/** One e-ticket. A printed one has no page. */
export default function EventTicketDetails() {
  const text = useText();
  const go = useGo();
  const {params} = useRoute<RouteProp<EventsParams, 'EventTicketDetails'>>();
  const ticket = eventTicket.read(params?.ticketData);
  const handleViewPDF = useTicketPdf();
  if (!ticket) {
    // The page was opened by its address, which does not carry a ticket.
    return (
      <Page title={text('event_ticket', 'Ticket')}>
        <NothingHere
          icon="ticket-line"
          title={text('event_ticket_not_open', 'Open the ticket from your booking')}
          action={{
            label: text('my_tickets', 'My Tickets'),
            onPress: () => go('Events', 'EventTickets'),
          }}
        />
      </Page>
    );
  }
  const facts = [
    ['user-line', text('attendee_name', 'Attendee name'), ticket.attendee_name],
    ['price-tag-line', text('category', 'Category'), ticket.ticket_group_title],
    ['calendar-line', text('event_when', 'When'), ticket.event_date_time],
    ['map-pin-line', text('event_where', 'Where'), ticket.event_location],
  ] as const;
  return (
    <Page
      title={text('event_ticket', 'Ticket')}
      footer={
        <PageFooter>
          <ButtonV2 onPress={() => void handleViewPDF(ticket)}>
            {text('event_open_pdf', 'Open the ticket (PDF)')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll>
        <Card>
          <Tag
            label={ticket.status_text}
            color={ticket.status_color}
            backgroundColor={ticket.status_bg_color}
          />
          <CustomText type="H3">{ticket.event_title}</CustomText>
          {ticket.slot_title ? <CustomText type="P1">{ticket.slot_title}</CustomText> : null}
        </Card>
        <Card>
          <OptionRow
            icon="ticket-line"
            title={text('booking_reference', 'Booking Reference')}
            subtitle={ticket.booking_ref}
          />
          {facts.map(([icon, title, value]) =>
            value ? <OptionRow key={icon} icon={icon} title={title} subtitle={value} /> : null,
          )}
        </Card>
      </PageScroll>
    </Page>
  );
}

/** Opens a ticket's PDF in the phone's own viewer. */
function useTicketPdf() {
  const notice = useNotice();
  return async (ticket: EventTicket) => {
    const {id, download_url: url} = ticket;
    // Without the address: whoever has it can open the ticket.
    AnalyticService.recordEvent('ticket_event_ticket_pdf_viewed', null, {
      'Screen Name': 'Event Ticket Details',
      ticket_event_id: id,
      ticket_event_name: ticket.event_title,
      ticket_event_slug: ticket.event_slug,
      ticket_event_date: ticket.event_date_time,
      ticket_event_location: ticket.event_location,
    });
    if (!url) {
      notice('', {title: 'PDF not available'});
    } else if (!(await canOpenOutside(url))) {
      notice('Your device cannot open this PDF file.', {title: 'Cannot open PDF'});
    } else if (!(await openOutside(url))) {
      notice('Failed to open PDF.', {title: 'Error'});
    }
  };
}
