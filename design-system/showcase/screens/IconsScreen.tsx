/*
 * Lays out the icons of the design system as a captioned grid, four to a row, with no controls. A
 * single table drives the grid: each entry pairs a caption with a component, and every component
 * is rendered with the same size, colour and `arabic` flag. An icon shows up here only once it is
 * added to that table.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {Attention} from '../../icons/Attention';
import {Back} from '../../icons/Back';
import {Checkmark} from '../../icons/Checkmark';
import {ChevronBack} from '../../icons/ChevronBack';
import {ChevronDown} from '../../icons/ChevronDown';
import {ChevronForward} from '../../icons/ChevronForward';
import {ChevronUp} from '../../icons/ChevronUp';
import type {IconProps} from '../../icons/createIcon';
import {Cross} from '../../icons/Cross';
import {Error} from '../../icons/Error';
import {Forward} from '../../icons/Forward';
import {Letter} from '../../icons/Letter';
import {Minus} from '../../icons/Minus';
import {Movaro} from '../../icons/Movaro';
import {Phone} from '../../icons/Phone';
import {Plus} from '../../icons/Plus';
import {Search} from '../../icons/Search';
import {Stub} from '../../icons/Stub';
import {Success} from '../../icons/Success';
import {WhatsApp} from '../../icons/WhatsApp';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from '../controls/FrameText';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

/**
 * Gives the logo-only form of Movaro the same props as any other icon, so it fits the table below.
 * It is defined outside the screen to keep one identity; a component created during render would
 * be mounted anew each time. The spread comes last, so a `logoOnly` passed in would win over the
 * one set here.
 */
const MovaroLogo = (props: IconProps) => <Movaro logoOnly {...props} />;

/**
 * Captions also serve as React keys, so they must be unique, which is why the two Movaro entries
 * differ in theirs. The field is called `Icon` with a capital because JSX takes a lowercase tag
 * for a built-in element. `Error` here is the imported icon, which hides the global Error in this
 * module.
 */
const ICONS: readonly {caption: string; Icon: ComponentType<IconProps>}[] = [
  {caption: 'Search', Icon: Search},
  {caption: 'Cross', Icon: Cross},
  {caption: 'Plus', Icon: Plus},
  {caption: 'Minus', Icon: Minus},
  {caption: 'Checkmark', Icon: Checkmark},
  {caption: 'ChevronDown', Icon: ChevronDown},
  {caption: 'ChevronUp', Icon: ChevronUp},
  {caption: 'ChevronBack', Icon: ChevronBack},
  {caption: 'ChevronForward', Icon: ChevronForward},
  {caption: 'Back', Icon: Back},
  {caption: 'Forward', Icon: Forward},
  {caption: 'Attention', Icon: Attention},
  {caption: 'Error', Icon: Error},
  {caption: 'Success', Icon: Success},
  {caption: 'Phone', Icon: Phone},
  {caption: 'WhatsApp', Icon: WhatsApp},
  {caption: 'Letter', Icon: Letter},
  {caption: 'Movaro', Icon: Movaro},
  {caption: 'Movaro · logo', Icon: MovaroLogo},
  {caption: 'Stub', Icon: Stub},
];

export function IconsScreen({c, arabic}: ScreenProps) {
  return (
    <Playground
      c={c}
      stage={
        <View style={styles.grid}>
          {ICONS.map(({caption, Icon}) => (
            <View key={caption} style={styles.cell}>
              <View style={[styles.tile, {backgroundColor: c['surface/secondary']}]}>
                <Icon size={semanticSize.icon.l} color={c['icon/base']} arabic={arabic} />
              </View>
              <FrameText
                c={c}
                type={typography.bodyS.medium}
                color="text/secondary"
                numberOfLines={1}
                style={styles.caption}>
                {caption}
              </FrameText>
            </View>
          ))}
        </View>
      }
    />
  );
}
IconsScreen.title = 'Icons';

/**
 * Four cells of 25% fill a row exactly, so a column gap on the grid would push the fourth onto the
 * next row; the space between rows comes from the cells' bottom margin instead. The caption stops
 * at 92% of its cell, so long names of neighbours don't touch.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '25%', alignItems: 'center', marginBottom: semanticSpacing.layout.m},
  tile: {width: 56, height: 56, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
  caption: {marginTop: semanticSpacing.component.xs, maxWidth: '92%', textAlign: 'center'},
});
