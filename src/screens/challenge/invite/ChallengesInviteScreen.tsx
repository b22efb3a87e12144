import {Cell, Divider, Label, typography} from '@brevant/design-system';
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {BarButton} from '@/components/headers/BarButton';
import {Page} from '@/components/Page';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {BG_DEFAULT_V2, BORDER} from '@/constants/palette';
import {share} from '@/device/links';
import {useText} from '@/hooks/useText';
import type {SheetHandle} from '@/screens/challenge/OnBoding';
import {selectInviteInfo} from '@/screens/challenge/shared/challengeFacts';
import {reportIfOwnFault} from '@/services/reportError';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {ChallengeInviteBlock} from './ChallengeInviteBlock';
import {InviteInfoSheet} from './InviteInfoSheet';
import {useGenerateInviteCode} from './useGenerateInviteCode';

function Avatar({name}: {name: string}) {
  const initials = name
    .trim()
    .split(/\s+/, 2)
    .map(([first]) => first?.toUpperCase());
  return (
    <View aria-hidden style={styles.avatar}>
      {/* The non-joiner keeps two Arabic letters from reading as a word. */}
      <TokenText type={typography.caption.regular}>{initials.join('\u200C')}</TokenText>
    </View>
  );
}

/** The customer's invite link, and the friends who have followed it. */
export default function ChallengesInviteScreen() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {isArabic} = useDesignSystem();
  const invite = useAppSelector(selectInviteInfo);
  const {inviteInfo, ...load} = useGenerateInviteCode();
  const infoSheet = useRef<SheetHandle>(null);

  const {shareLink, shareMessage, invitedFriends = [], info} = inviteInfo ?? {};
  const shareInvitation = () => {
    if (shareMessage) {
      share(shareMessage).catch((error: unknown) => reportIfOwnFault('Sharing', error));
    }
  };
  const heading = {
    type: typography.title.section,
    accessibilityRole: 'header',
    style: styles.inset,
  } as const;

  return (
    <Page
      isWhite
      title={text('invite_friends', 'Invite friends')}
      load={load}
      action={
        <BarButton
          iconName="information-line"
          label={text('challenge_information', 'Information')}
          onPress={() => infoSheet.current?.open()}
        />
      }>
      <ScrollView contentContainerStyle={[styles.content, {paddingBottom: insets.bottom + wp(16)}]}>
        <ChallengeInviteBlock
          title={invite?.title}
          subtitle={invite?.description}
          buttonLabel={invite?.button_text}
          onPress={shareInvitation}
          style={styles.inset}
        />
        <TokenText {...heading}>{text('your_invite_link', 'Your invite link')}</TokenText>
        <View style={[styles.inset, styles.linkRow]}>
          <View style={styles.field}>
            <TokenText type={typography.bodyS.regular} numberOfLines={1} selectable>
              {shareLink}
            </TokenText>
          </View>
          <CircleButtonV2
            size="large"
            iconName="upload-line"
            accessibilityLabel={text('challenge_share_link', 'Share invite link')}
            onPress={shareInvitation}
          />
        </View>
        <Divider />
        <TokenText {...heading}>{text('invitations', 'Invitations')}</TokenText>
        <View>
          {invitedFriends.map(({name, status, bgColor}, index) => (
            <Cell
              key={index}
              label={name}
              lead
              leadTint={false}
              leadIcon={<Avatar name={name} />}
              showTrailIcon
              trailIcon={
                <Label
                  label={status}
                  size="s"
                  arabic={isArabic}
                  style={bgColor ? {backgroundColor: bgColor} : undefined}
                />
              }
              separator={index < invitedFriends.length - 1}
              arabic={isArabic}
            />
          ))}
        </View>
        {invitedFriends.length === 0 && (
          <View style={styles.centred}>
            <TokenText type={typography.bodyM.bold}>
              {text('no_friends_have_joined_yet', 'No friends have joined yet')}
            </TokenText>
            <TokenText type={typography.bodyS.regular} color="text/secondary">
              {text('your_invitations_appear_here', 'Your invitations appear here')}
            </TokenText>
          </View>
        )}
      </ScrollView>
      <InviteInfoSheet
        ref={infoSheet}
        title={info?.title}
        caption={info?.caption}
        img={info?.img}
      />
    </Page>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  centred,
  content: {gap: wp(16), paddingTop: wp(8)},
  inset: {marginHorizontal: wp(16)},
  linkRow: {flexDirection: 'row', gap: wp(8)},
  field: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: wp(16),
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: wp(16),
  },
  avatar: {...centred, width: 32, height: 32, borderRadius: 16, backgroundColor: BG_DEFAULT_V2},
});
