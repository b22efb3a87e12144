/** These hold the slot, or follow which vendor it holds. */
const KEEPERS =
  /\/src\/(store\/(cart\/|multiCart\/cartEvents|vendor\/landingPrefetch)|shop\/useVendorOf|screens\/vendorPage\/menu\/useVendorDetails)/;

const isCart = node => (node?.property ?? node)?.name === 'cart';

/** Two vendors' pages can be open, and `cart.vendorDetails` is of the vendor asked for last. */
export const openVendor = {
  create(context) {
    const file = context.filename.replaceAll('\\', '/');
    if (KEEPERS.test(file) || file.includes('.test.')) {
      return {};
    }
    const report = node =>
      context.report({
        node,
        message: 'Use usePageVendor or selectVendorDetailsOf: they know whose it is.',
      });
    return {
      MemberExpression(node) {
        if (node.property.name === 'vendorDetails' && isCart(node.object)) {
          report(node.property);
        }
      },
      VariableDeclarator({id, init}) {
        if (id.type === 'ObjectPattern' && isCart(init)) {
          id.properties.filter(one => one.key?.name === 'vendorDetails').forEach(report);
        }
      },
    };
  },
};
