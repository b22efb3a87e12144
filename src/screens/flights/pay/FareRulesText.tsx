import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RichText} from '@/components/richText/RichText';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {isUnstructuredHtmlContent} from './fareRules';

/** The airline's own words: plain text or markup. */
export const FareRulesText = ({content}: {content: string}) =>
  isUnstructuredHtmlContent(content) ? (
    <RichText html={content} style={styles.markup} />
  ) : (
    <CustomText type="P2" color={colors.TextUnselected}>
      {content}
    </CustomText>
  );

const styles = StyleSheet.create({
  markup: {fontSize: wp(14), color: colors.TextUnselected},
});
