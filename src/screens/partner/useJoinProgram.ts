import {toProfileUpdate} from '@/components/form/profileForm';
import {useProfileForm} from '@/components/form/useProfileForm';
import {showSystemAlert} from '@/device/systemAlert';
import {useLoad} from '@/hooks/useLoad';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {getUserProfile, updateUserProfile} from '@/store/profile/profileRequests';
import {ProfileDetailsState, toProfileForm, updateLoader} from '@/store/profile/profileSlice';
import {JoinProgramApi} from '@/store/streaming/streamingRequests';
import {
  setJoined,
  setStreamModal,
  setSuccessMessage,
  setSuccessModal,
} from '@/store/streaming/streamingSlice';

/** Joining saves the whole profile, so the form is filled from a fresh one or not shown at all. */
export function useJoinProgram(program_id: number) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {form, setForm, change} = useProfileForm(ProfileDetailsState);
  const {send, isBusy} = useSend();

  const GetUserProfile = async (signal: AbortSignal) => {
    const {data} = await dispatch(getUserProfile(undefined, {signal})).unwrap();
    setForm(toProfileForm(data));
    dispatch(updateLoader(false));
  };
  const loading = useLoad(GetUserProfile);

  const joinProgram = () => {
    const {QMID: _memberNumber, ...details} = toProfileUpdate(form);
    if (!details.date_of_birth || !details.nationality || !details.gender) {
      showSystemAlert({title: text('fields_not_valid', 'Some fields are not valid.!')});
      return;
    }
    const request = {...details, program_id};
    void send({
      request: async () => {
        await dispatch(updateUserProfile(request)).unwrap();
        return dispatch(JoinProgramApi(request)).unwrap();
      },
      keep: () => {
        dispatch(setJoined(program_id));
        // Bookings fill their forms from the record in the store.
        void dispatch(getUserProfile());
      },
      onDone: ({message_en}) => {
        dispatch(setStreamModal(false));
        dispatch(setSuccessMessage(message_en || text('program_joined')));
        dispatch(setSuccessModal(true));
      },
      onFailed: message => notice(message, {isDismissible: true}),
    });
  };

  return {...loading, form, change, joinProgram, isLoading: isBusy};
}
