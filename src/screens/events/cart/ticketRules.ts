import type {EventTicketItem, EventTicketSection} from '@/records/event';
import {isSameId} from '@/records/shape';

type Sections = EventTicketSection[];

const isAddonSection = ({is_addon, title}: EventTicketSection) =>
  is_addon || /add\s*on/i.test(title);

const isAddonItem = (item: EventTicketItem, section: EventTicketSection) =>
  item.is_addon || isAddonSection(section);

const getNonAddonTicketItems = (sections: Sections) =>
  sections.flatMap(section => section.items.filter(item => !isAddonItem(item, section)));

/** Those of the list first; one that also stands in a section is taken from there. */
export function getAddonItems(sections: Sections, addons: EventTicketItem[]): EventTicketItem[] {
  const inSections = sections.flatMap(section =>
    section.items.filter(item => isAddonItem(item, section)),
  );
  return [...new Map([...addons, ...inSections].map(item => [String(item.id), item])).values()];
}

export const getTicketSectionsWithoutAddons = (sections: Sections): Sections =>
  sections
    .map(section => ({
      ...section,
      items: section.items.filter(item => !isAddonItem(item, section)),
    }))
    .filter(({items}) => items.length > 0);

export function areAllTicketsUnavailable(sections: Sections): boolean {
  const tickets = getNonAddonTicketItems(sections);
  return tickets.length > 0 && tickets.every(isSoldOut);
}

/** Whoever holds the last ticket may still give it back. */
export const isSoldOut = ({current_stock, quantity}: EventTicketItem) =>
  current_stock === 0 && quantity === 0;

/** How many of the tickets are held that an add-on goes with; without any named, all count. */
function getRequiredTicketQuantity(addon: EventTicketItem, sections: Sections): number {
  const tickets = getNonAddonTicketItems(sections);
  const single = addon.required_ticket_id;
  const wanted = addon.required_ticket_ids ?? (single === undefined ? [] : [single]);
  return tickets
    .filter(({id}) => wanted.length === 0 || wanted.some(one => isSameId(one, id)))
    .reduce((sum, {quantity}) => sum + quantity, 0);
}

/** An add-on's condition shows until enough of its tickets are held. */
export const shouldShowAddonValidation = (addon: EventTicketItem, sections: Sections) =>
  Boolean(addon.validation_message) &&
  !addon.is_stop_sales &&
  getRequiredTicketQuantity(addon, sections) < Math.max(addon.quantity, 1);
