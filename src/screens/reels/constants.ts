import {
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  semanticStroke,
} from '@brevant/design-system';

import {deviceInfo} from '@/device/deviceInfo';
import type {BufferConfig, FrameConfig} from '@/device/video/types';

export const SPACE = semanticSpacing.component;

export const USUAL_SHOWN_COUNT = 5;
export const STORY_CARD_WIDTH = semanticSize.image.xl;
export const STORY_CARD_HEIGHT = semanticSize.image['3xl'];
export const STORY_CARD_RADIUS = semanticCornerRadius.component.xl;
export const STORY_ITEM_GAP = SPACE['2xs'];
export const STORY_SECTION_PADDING = SPACE.m;
export const STORY_BORDER_WIDTH = semanticStroke.m;
export const STORY_TITLE_INSET = SPACE.s;
export const STORY_TITLE_MAX_WIDTH = semanticSize.component['2xl'];
export const VIEW_ALL_CIRCLE_SIZE = semanticSize.component.l;

export const REEL_POSTER_CONFIG: FrameConfig = {timeStamp: 0, maxWidth: 720, maxHeight: 1280};
export const VIDEO_BUFFER_CONFIG: BufferConfig =
  deviceInfo.systemName === 'android'
    ? {maxBufferMs: 5000, bufferForPlaybackMs: 500}
    : {maxBufferMs: 15_000, bufferForPlaybackMs: 1000};

export const REEL_ICON_BUTTON_SIZE = semanticSize.component.m;
export const REEL_ACTION_GAP = SPACE.m;
export const REEL_FOOTER_GAP = SPACE.s;
export const REEL_FOOTER_CONTENT_GAP = SPACE.s;
export const REEL_FOOTER_PADDING = SPACE.m;
export const REEL_FOOTER_BOTTOM_PADDING = SPACE.xl;
export const REEL_BOTTOM_GRADIENT_HEIGHT = 295;
export const REEL_VENDOR_LOGO_SIZE = semanticSize.component.l;
export const REEL_PRODUCT_IMAGE_SIZE = semanticSize.image.l;
export const REEL_PRODUCT_CARD_RADIUS = semanticCornerRadius.component['2,5xl'];
export const REEL_PRODUCT_IMAGE_RADIUS = semanticCornerRadius.component['2xl'];
export const REEL_NAV_BAR_PADDING = SPACE.m;
