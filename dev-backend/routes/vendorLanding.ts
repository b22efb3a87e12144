import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {byCategory} from '@dev-backend/search/matching';
import {serve} from '@dev-backend/serve';
import {landingSectionsOf} from '@dev-backend/shops/page/landing';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {chance, vendorsIn} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {groceryLanding, topProducts} from '@/records/routes/grocery';
import {vendorLanding} from '@/records/routes/vendorPage';

export const vendorLandingRoutes = new Hono<TownEnv>();

serve(vendorLandingRoutes, vendorLanding, asked => {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  return {data: {sections: vendor ? landingSectionsOf(vendor, asked) : null}};
});

serve(vendorLandingRoutes, groceryLanding, asked => {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  return {
    data: {
      categories: vendor && byCategory(menuOf(asked.world, vendor), vendor, asked),
      vendor_details: vendor && vendorRecord(vendor, asked),
    },
  };
});

serve(vendorLandingRoutes, topProducts, asked => {
  const {fields} = asked;
  const vendor = vendorsIn(asked.world)[readNumber(fields.vendor_id) ?? 0];
  if (!vendor) {
    return {data: {}};
  }
  const menu = menuOf(asked.world, vendor).filter(({stock}) => stock !== 0);
  const groups = [
    {
      isAsked: fields.has_top_selling || fields.has_custom_list,
      button: {
        key: 'topSelling',
        label: say(['Best sellers', 'الأكثر مبيعاً'], asked),
        iconColor: '#FA8334',
      },
      wares: [...menu].sort((one, other) => chance(one.id, 20) - chance(other.id, 20)),
    },
    {
      isAsked: fields.has_top_savers,
      button: {
        key: 'topSavers',
        label: say(['Top savers', 'الأكثر توفيراً'], asked),
        iconColor: '#C0182B',
      },
      wares: menu.filter(({promotion}) => promotion),
    },
    {
      isAsked: fields.has_last_order,
      button: {
        key: 'lastOrdered',
        label: say(['Last ordered', 'آخر طلباتك'], asked),
        iconColor: '#7C1CDA',
      },
      wares: asked.account ? menu.filter((_, index) => index % 5 === 0) : [],
    },
  ].filter(({isAsked, wares}) => isAsked && wares.length > 0);

  const [shown, ...others] = groups;
  const wares = shown?.wares.slice(readNumber(fields.start), readNumber(fields.end)) ?? [];
  const products = wares.map(ware => productRecord(ware, vendor, asked));
  return {
    data: {
      ...shown?.button,
      products,
      buttons: others.map(({button}) => button),
      categories: byCategory(wares, vendor, asked),
      vendordetails: fields.inc_vendor_details ? vendorRecord(vendor, asked) : undefined,
    },
  };
});
