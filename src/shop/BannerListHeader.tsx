import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SeeAllPill} from '@/components/SectionCardButtons';
import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {VendorListView} from '@/constants/listing';
import {BG_DEFAULT_V2, BLACK, colors, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

type Props = {
  Title?: string;
  subTitle?: string;
  /** Of "See All", the view toggle and the info button, the first that is on shows. */
  showMore?: boolean;
  onSeeAllClicked?: () => void;
  isToggleOn?: boolean;
  toggleValue?: VendorListView;
  onUserToggle?: (view: VendorListView) => void;
  isInfoOn?: boolean;
  onInfoPressed?: () => void;
  styles?: StyleProp<ViewStyle>;
};

function ViewToggle({toggleValue, onUserToggle}: Pick<Props, 'toggleValue' | 'onUserToggle'>) {
  const text = useText();
  const button = (view: VendorListView, icon: string, label: string) => (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={view === toggleValue}
      hitSlop={{top: 8, bottom: 8}}
      onPress={() => {
        AnalyticService.recordEvent(
          'Switch Vendor View Type',
          ATTRIBUTION_TOKENS.switchVendorViewType,
          {
            'Screen Name': 'Vendor List Page',
            ViewType: view === VendorListView.CARDS ? 'Card' : 'List',
          },
        );
        onUserToggle?.(view);
      }}
      style={[styles.view, view === toggleValue && styles.activeView]}>
      <Icon name={icon} size={18} color={view === toggleValue ? BLACK : colors.secondary.light} />
    </Pressable>
  );
  return (
    <View accessibilityRole="radiogroup" style={styles.toggle}>
      {button(VendorListView.CARDS, 'view-cards', text('vendor_view_cards', 'Card view'))}
      {button(VendorListView.LIST, 'view-list', text('vendor_view_list', 'List view'))}
    </View>
  );
}

/** The header of a section. */
export function BannerListHeader(props: Props) {
  const {Title, subTitle, showMore, isToggleOn, isInfoOn} = props;
  const text = useText();
  if (!Title) {
    return null;
  }
  return (
    <View style={[styles.header, props.styles]}>
      <View style={styles.row}>
        <CustomText type="H3" line={1} accessibilityRole="header" style={styles.title}>
          {Title}
        </CustomText>
        {showMore ? (
          <SeeAllPill of={Title} onPress={props.onSeeAllClicked} />
        ) : isToggleOn ? (
          <ViewToggle {...props} />
        ) : isInfoOn ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${text('information', 'Information')}: ${Title}`}
            testID={`${Title}_info_button`}
            hitSlop={12}
            onPress={props.onInfoPressed}>
            <Icon name="information-line" size={20} color={colors.secondary.light} />
          </Pressable>
        ) : null}
      </View>
      {subTitle ? (
        <CustomText type="P3" color={colors.TextUnselected}>
          {subTitle}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: 2, paddingHorizontal: wp(16), paddingVertical: wp(10)},
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, marginEnd: wp(8)},
  toggle: {flexDirection: 'row', padding: 2, borderRadius: 100, backgroundColor: BG_DEFAULT_V2},
  view: {paddingHorizontal: wp(10), paddingVertical: wp(5), borderRadius: 100},
  activeView: {backgroundColor: WHITE},
});
