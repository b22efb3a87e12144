import type {Texts} from './textTable';

export const assistantShopTexts: Texts = {
  your_balance: ['Your balance', 'رصيدك'],
  wallet_Send_Gift: ['Send', 'إرسال'],
  Use_Amount: ['Use amount', 'استخدم الرصيد'],
  To_Place_order: ['To place an order', 'لطلب جديد'],
  To_someone: ['To someone', 'لشخص آخر'],
};
