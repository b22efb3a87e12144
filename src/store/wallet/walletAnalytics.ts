import {type Id, isRecord, truthy} from '@/records/shape';
import type {FamilyMember, WalletTransaction} from '@/records/wallet';
import AnalyticService from '@/services/analytics/AnalyticService';

const record = (name: string, properties?: Record<string, unknown>) =>
  AnalyticService.recordEvent(name, null, properties);

export const syncContactsCountUserProperty = (members: FamilyMember[] = []) =>
  AnalyticService.profileSet({family_contacts_count: members.length});

export const recordWalletOpened = (wallet_open_source: string) =>
  record('wallet_opened', {wallet_open_source});
export const recordCardListOpened = () => record('card_list_opened');
export const recordCardDeleted = () => record('card_deleted');
export const recordTransactionListOpened = () => record('transaction_list_opened');
export const recordTransactionClicked = (transaction: WalletTransaction) =>
  record('transaction_clicked', transaction);

export type TopupMethod =
  | 'voucher'
  | 'apple_pay'
  | 'google_pay'
  | 'debit_card'
  | 'new_card'
  | 'saved_card'
  | 'card';

const REASON_LENGTH = 500;

export function normalizeTopupErrorReason(reason: unknown): string {
  const given = isRecord(reason) ? [reason.message, reason.message_en] : [reason];
  const words = given.map(one => (typeof one === 'string' ? one.trim() : '')).find(Boolean);
  return words?.slice(0, REASON_LENGTH) ?? 'unknown';
}

export const recordDepositClicked = ({deposit_click_source = 'other'} = {}) =>
  record('deposit_clicked', {deposit_click_source});
export const recordAddCardClicked = (from_placeOrder: boolean) =>
  record('add_card_clicked', {add_card_source: from_placeOrder ? 'checkout' : 'wallet'});
export const recordWalletTopupSubmitted = (amount: number, payment_method: TopupMethod) =>
  record('wallet_topup_submitted', {amount, payment_method});
export const recordWalletTopupFailed = (amount: number, reason?: unknown) =>
  record('wallet_topup_failed', {amount, error_reason: normalizeTopupErrorReason(reason)});

export const recordContactsPermissionsRequestShown = () =>
  record('contacts_permissions_request_shown');
export const recordContactsPermissionsRequestApproved = () =>
  record('contacts_permissions_request_approved');
export const recordContactsPermissionsRequestDenied = () =>
  record('contacts_permissions_request_denied');
export const recordAccountCheckCompleted = (result: 'exists' | 'not_exists' | 'error') =>
  record('account_check_completed', {result});

type RecipientType = 'family_member' | 'phone_number';

export const getWalletTransferRecipientType = (family_member_id?: Id): RecipientType =>
  truthy.read(family_member_id) ? 'family_member' : 'phone_number';

/** Takes the screen's params, and leaves out whom they name. */
export const recordTransferScreenOpened = (params: {transfer_screen_source?: string}) =>
  record('transfer_screen_opened', {transfer_screen_source: params.transfer_screen_source});
export const recordWalletTransferClicked = (amount: number, recipient_type: RecipientType) =>
  record('wallet_transfer_clicked', {amount, recipient_type});
export const recordWalletTransferFailed = (amount: number, error_code?: string) =>
  record('wallet_transfer_failed', {amount, error_code});

export const recordFamilyContactAddClicked = (source: {family_contact_add_source: string}) =>
  record('family_contact_add_clicked', source);
export const recordFamilyContactAddSubmitted = (source: 'contact_list' | 'manual') =>
  record('family_contact_add_submitted', {source});
export const recordAddFamilyMemberScreenOpened = () => record('add_family_member_screen_opened');
export const recordFamilyMemberEdited = () => record('family_member_edited');
export const recordFamilyMemberDeleted = () => record('family_member_deleted');
