type Id = number | string | null | undefined;
type Line = {id?: Id; product_id?: Id; vendor_id?: Id; quantity: number};

const asText = (id: Id) => String(id ?? '').trim();

/** The quantity of the first line with this id. */
export const getItemQuantity = (lines: readonly Line[], id: Id) =>
  lines.find(line => line.id === id)?.quantity ?? 0;

/** The quantity of the first line of this product and vendor. Ids may be texts. */
export const getItemQuantityq = (lines: readonly Line[], id: Id, vendorId: Id) =>
  lines.find(
    line =>
      [line.id, line.product_id].some(own => own != null && asText(own) === asText(id)) &&
      asText(line.vendor_id) === asText(vendorId),
  )?.quantity ?? 0;
