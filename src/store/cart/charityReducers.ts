import type {PayloadAction} from '@reduxjs/toolkit';

import type {CartItem} from '@/records/cart';
import type {Choices} from '@/records/productDetails';

import type {CartState, CharityCart, CharityLine} from './cartState';
import {findItemIndexById, positionOf, type QuantityStep} from './lineReducers';
import {findMatchingProductIndex, makeLine, setLineQuantity, totalOf} from './lines';

type Offer = Partial<CartItem> & {
  product_vendor_id?: number;
  logo?: string;
  have_gift_feature?: boolean | number;
};
type Donation = Partial<Choices> & {
  item: Offer;
  quantity?: number;
  increase?: boolean;
  RowIndex?: number;
};

function setQuantity(line: CharityLine | undefined, quantity: (held: number) => number) {
  if (line) {
    setLineQuantity(line, quantity(line.quantity));
    line.Quantity = line.quantity;
  }
}

function retotal(charity: CharityCart) {
  charity.lastCartTotalValue = charity.cartTotalValue ?? 0;
  charity.cartTotalValue = totalOf(charity.Products);
}

function describeVendor(charity: CharityCart, line: CharityLine & Offer) {
  charity.VendorDetails = {vendor_id: line.vendor_id};
  charity.vendor_id = line.vendor_id;
  charity.vendor_name = line.vendor_name;
  charity.vendor_logo = line.logo ?? '';
  charity.have_gift_feature = line.have_gift_feature ?? 0;
  charity.designType = line.DesignType ?? 0;
  charity.category_id = line.category_id ?? null;
  charity.platform_id = line.platform_id || null;
  charity.is_odz = false;
}

/** Donations that the checkout offers beside an order. */
export const charityReducers = {
  addToCartCharity({charity, is_odz}: CartState, {payload}: PayloadAction<Donation>) {
    const {item, adonsList, removeList, optionList, quantity = 1, RowIndex = -1} = payload;
    const {Products} = charity;
    const Product = {...item, vendor_id: item.product_vendor_id ?? item.vendor_id};
    const line = makeLine({...Product, adonsList, removeList, optionList, quantity, is_odz});
    const match = line ? findMatchingProductIndex(Products, line) : -1;
    const index = payload.increase ? RowIndex : match;
    if (payload.increase || index >= 0) {
      setQuantity(Products[index], held => held + quantity);
    } else if (line) {
      Products.push({...line, Quantity: line.quantity, Product});
    }
    if (Products[0] && Products.length === 1) {
      describeVendor(charity, Products[0]);
    }
    retotal(charity);
  },
  increaseCharityQuantity({charity}: CartState, {payload}: PayloadAction<QuantityStep>) {
    const line = charity.Products[positionOf(charity.Products, payload)];
    setQuantity(line, held => payload.qty ?? held + 1);
    retotal(charity);
  },
  decreaseCharityQuantity({charity}: CartState, {payload}: PayloadAction<QuantityStep>) {
    const line = charity.Products[positionOf(charity.Products, payload)];
    setQuantity(line, held => (held > 1 ? (payload.qty ?? held - 1) : 0));
    charity.Products = charity.Products.filter(({quantity}) => quantity > 0);
    retotal(charity);
  },
  removeFromCharityCart({charity}: CartState, {payload}: PayloadAction<{id: number}>) {
    const index = findItemIndexById(charity.Products, payload.id);
    charity.Products = charity.Products.filter((_, position) => position !== index);
    retotal(charity);
  },
  resetCharityItems({charity}: CartState) {
    charity.Products = [];
    retotal(charity);
  },
};
