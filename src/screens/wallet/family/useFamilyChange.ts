import {useState} from 'react';
import {Keyboard} from 'react-native';

import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import {fill} from '@/screens/wallet/wording';
import {wordsOr} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {recordFamilyMemberDeleted, recordFamilyMemberEdited} from '@/store/wallet/walletAnalytics';
import {
  addWalletFamilyMember,
  type FamilyChange,
  updateWalletFamilyMember,
} from '@/store/wallet/walletRequests';
import {setFamilyNotice} from '@/store/wallet/walletSlice';
import {digitsOf} from '@/utils/digits';

import type {PhoneNumber} from './memberNumber';

type Change = {
  request: () => Promise<FamilyChange>;
  /** For the wallet's home. */
  notice: string;
  /** For a reply without a family, and a failure without words. */
  failure: string;
  record?: () => void;
};

/** Adds, renames and removes members, one request at a time. */
export function useFamilyChange(onChanged: () => void) {
  const dispatch = useAppDispatch();
  const text = useText();
  const {send, isBusy} = useSend();
  const [error, setError] = useState<string | null>(null);
  const notSaved = text('wallet_save_family_failed', 'Could not save changes');

  function change({request, notice, failure, record}: Change) {
    Keyboard.dismiss();
    setError(null);
    return send({
      request,
      keep({family}) {
        if (family) {
          record?.();
          dispatch(setFamilyNotice(notice));
        }
      },
      onDone: ({family}) => (family ? onChanged() : setError(failure)),
      onFailed: message => setError(wordsOr(message, failure)),
    });
  }

  const add = ({callingCode, mobile}: PhoneNumber, nickname: string) =>
    change({
      request: () =>
        dispatch(
          addWalletFamilyMember({mobile_number: callingCode + digitsOf(mobile), nickname}),
        ).unwrap(),
      notice: fill(text('wallet_added_to_family', '{name} added to family'), {name: nickname}),
      failure: text('wallet_add_family_failed', 'Could not add family member'),
    });

  const rename = (family_member_id: Id, nickname: string) =>
    change({
      request: () => dispatch(updateWalletFamilyMember({nickname, family_member_id})).unwrap(),
      notice: text('wallet_family_changes_saved', 'Changes saved'),
      failure: notSaved,
      record: recordFamilyMemberEdited,
    });

  const remove = (family_member_id: Id, name: string) =>
    change({
      request: () => dispatch(updateWalletFamilyMember({status: 0, family_member_id})).unwrap(),
      notice: fill(text('wallet_removed_from_family', '{name} removed from family'), {name}),
      failure: notSaved,
      record: recordFamilyMemberDeleted,
    });

  return {add, rename, remove, isBusy, error, clearError: () => setError(null)};
}
