import {type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack';

/** A page that neither slides in nor out, and that no swipe closes. */
export const still: StackNavigationOptions = {animation: 'none', gestureEnabled: false};

/** Rises over the page below and covers it. */
export const risingModal: StackNavigationOptions = {
  presentation: 'modal',
  ...TransitionPresets.ModalSlideFromBottomIOS,
};

/** Rises and leaves the upper edge of the page below in sight. */
export const sheetModal: StackNavigationOptions = {
  presentation: 'modal',
  ...TransitionPresets.ModalPresentationIOS,
};

/** The page below shines through, dimmed: the screen draws its own sheet. */
export const clearModal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: {backgroundColor: 'transparent'},
  cardOverlayEnabled: true,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};

/** For a screen that is nothing but a `Sheet`, which rises and dims the page below by itself. */
export const sheetHost: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: {backgroundColor: 'transparent'},
  animation: 'none',
};

export const roundedTop = (radius: number): StackNavigationOptions => ({
  cardStyle: {borderTopStartRadius: radius, borderTopEndRadius: radius, overflow: 'hidden'},
});
