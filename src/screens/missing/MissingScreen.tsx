import {CustomText} from '@/components/CustomText';

export default function MissingScreen() {
  return <CustomText>…</CustomText>;
}
