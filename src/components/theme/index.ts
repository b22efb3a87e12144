// What screens draw with, from one place.
export * as Colors from '@/constants/palette';
export {colors} from '@/constants/palette';
export * as KeyConstants from '@/constants/buildSettings';
export {Fonts} from './fonts';
export {_styles} from './styles';
export {typography, type TypeName, type TypePreset} from './typography';
export {useDesignSystem} from './useDesignSystem';
export {useVerticalTheme, type VerticalTheme} from './useVerticalTheme';
