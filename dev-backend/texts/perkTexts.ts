import type {Texts} from './textTable';

/** Inviting friends, vouchers and partner programmes. */
export const perkTexts: Texts = {
  shareCode: ['Share code', 'شارك الرمز'],
  show_all_invitations: ['Show all invitations', 'عرض كل الدعوات'],
  Wallet_in_track: ['Wallet', 'المحفظة'],
  my_vouchers: ['My Vouchers', 'قسائمي'],
  active: ['Active', 'السارية'],
  used: ['Used', 'المستخدمة'],
  expired: ['Expired', 'المنتهية'],
  wallet_code: ['Wallet code', 'رمز المحفظة'],
  wallet_code_display_details: ['Do you have a wallet code?', 'لديك رمز للمحفظة؟'],
  wallet_code_message: ['Redeem it from here', 'استخدمه من هنا'],
  join: ['Join', 'انضم'],
};
